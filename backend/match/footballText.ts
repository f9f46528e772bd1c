import { Random } from '../world/Random.ts';
import { isCovered } from './coverage.ts';
import type { FootballMatch } from './FootballMatch.ts';
import { actionKinds } from './footballActions.ts';
import { type FootballEvent, playingAt } from './footballCast.ts';
import { goalKinds, kinds, minuteAt } from './footballCourse.ts';
import { captainOf } from './footballLineup.ts';
import type { Side } from './Match.ts';

/** `甲` stands for the player, `乙` for the other one and `队` for the team that the event counts for. */
const texts: Record<number, readonly string[]> = {
  [kinds.goal]: ['进球啦！队的甲破门得分！', '球进了！甲为队攻入一球！', '甲冷静推射，皮球入网！'],
  [kinds.penalty]: ['点球命中！队的甲一蹴而就！'],
  [kinds.ownGoal]: ['乌龙球！甲不慎把球碰进自家球门！'],
  [kinds.assist]: ['这粒进球由甲助攻。'],
  [kinds.yellow]: ['队的甲犯规，吃到黄牌。', '主裁判向队的甲出示黄牌。'],
  [kinds.secondYellow]: ['队的甲两黄变一红，被罚下场！'],
  [kinds.red]: ['红牌！队的甲恶意犯规，被直接罚下！'],
  [kinds.substitution]: ['队换人：甲上场，换下乙。'],
  [kinds.corner]: ['队获得角球，甲主罚。', '甲为队开出角球。'],
  [kinds.video]: ['VAR介入，主裁判回看队的甲的动作，维持原判。'],
  [actionKinds.saved]: ['甲起脚射门，被乙扑出。', '队的甲头球攻门，乙将球没收。'],
  [actionKinds.wide]: ['甲远射偏出。', '队的甲在禁区内射门，稍稍高出横梁。'],
  [actionKinds.blocked]: ['甲的射门被乙挡出。'],
  [actionKinds.post]: ['甲射门击中门框！队错失良机。'],
  [actionKinds.foul]: ['甲对乙犯规。', '乙突破时被甲放倒，主裁判鸣哨。'],
  [actionKinds.offside]: ['甲越位在先。', '边裁举旗，队的甲越位。'],
};

/** A penalty is saved by somebody, or by nobody. */
const missed = ['甲的点球被乙扑出！', '甲把点球踢飞了！'];

const periodNames = ['上半场', '下半场', '加时赛'];

interface Line {
  at: number;
  time: string;
  kind: number;
  content: string;
}

/** The lines of the text live so far, the latest first. Their ids count on from 2: the app asks with 0 and 1 for others. */
export function footballText(match: FootballMatch, now: number) {
  const { fixture } = match;
  if (!match.hasBegun(now) || !match.length || !isCovered(fixture, 'text')) return [];
  const elapsed = match.elapsed(now);
  const score = [0, 0];
  return allLines(match)
    .filter(({ at }) => at <= elapsed)
    .map(({ time, kind, content, isHome }, i) => {
      const isGoal = isHome !== undefined && goalKinds.includes(kind);
      if (isGoal) score[isHome]! += 1;
      const [guestScore, homeScore] = score as [number, number];
      return {
        liveId: i + 2,
        processTime: time,
        kind,
        content: isGoal ? `${content}比分${homeScore}-${guestScore}。` : content,
        homeScore,
        guestScore,
      };
    })
    .reverse();
}

function allLines(match: FootballMatch): (Line & { isHome?: Side })[] {
  const { fixture, course, cast, actions } = match;
  const { periods, kicks, length } = course;
  const random = new Random(fixture.seed, fixture.id, 'text');
  const teams = [fixture.away.name, fixture.home.name];

  const captains = [match.lineups[1], match.lineups[0]].map(lineup => captainOf(lineup).name);
  const tell = ({ kind, isHome, player, other }: FootballEvent) => {
    const text = kind === kinds.missedPenalty ? missed[other ? 0 : 1]! : random.pick(texts[kind]!);
    return text.replace(/[甲乙队]/g, name => ({ 甲: player.name, 乙: other?.name })[name] ?? teams[isHome]!);
  };
  const whistle = (at: number, time: string | number, content: string) => ({
    at,
    time: String(time),
    kind: 0,
    content,
  });
  const lines = [
    ...periods.map(({ from, before }, i) =>
      i
        ? whistle(from, before, `${periodNames[i]}开始。`)
        : whistle(from, before, `比赛开始！主裁判${match.referee}，队长${captains.join('和')}。`),
    ),
    ...[...cast.events, ...actions].map(event => ({ ...event, content: tell(event) })),
    ...periods.map((period, i) => {
      const last = period.end - 1;
      return whistle(last, minuteAt(period, last), `${periodNames[i]}结束。`);
    }),
    ...kicks.map(({ at, isHome, isGoal }, i) => {
      const takers = playingAt(cast.spells, isHome, at).reverse();
      const { name } = takers[(i >> 1) % takers.length]!;
      return whistle(at, 120, `点球大战：${teams[isHome]}的${name}${isGoal ? '罚进' : '没有罚进'}！`);
    }),
  ].sort((a, b) => a.at - b.at);

  if (match.length === length) return lines;
  const end = match.length - 1;
  const told = lines.filter(({ at }) => at < end);
  return [...told, whistle(end, told.at(-1)!.time, `比赛${match.statusName(match.end)}。`)];
}

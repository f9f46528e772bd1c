/*
 * Turns the actions of a match so far into numbered lines, period by period. The generator, the
 * score and the line counter are shared by all periods, so these must be written in order, and the
 * actions within them by time. The generator is seeded by the match, so a repeated call words the
 * same list of actions alike.
 */
import { second } from '../world/calendar.ts';
import { Random } from '../world/Random.ts';
import type { BasketballMatch } from './BasketballMatch.ts';
import { type BasketballPeriod, clockAt } from './basketballCourse.ts';
import type { Action } from './basketballGame.ts';
import { isCovered } from './coverage.ts';
import type { Fixture } from './Match.ts';

/** `甲` stands for the player, `乙` for the other one and `队` for his team. */
const texts: Record<string, readonly string[]> = {
  'basket 1': ['甲罚球命中。'],
  'basket 2': ['甲突破上篮得手。', '甲中距离跳投命中。', '甲篮下轻松打进。'],
  'basket 3': ['甲三分命中！', '甲外线出手，三分球进了！'],
  'miss 1': ['甲罚球不中。'],
  'miss 2': ['甲跳投不中。', '甲上篮没有打进。'],
  'miss 3': ['甲三分出手，偏出。'],
  'offensiveRebound 0': ['甲抢下前场篮板。'],
  'defensiveRebound 0': ['甲摘下后场篮板。'],
  'turnover 0': ['甲失误。', '甲传球出界。'],
  'foul 0': ['甲对乙犯规。'],
  'timeOut 0': ['队请求暂停。'],
};

/** What is said instead or in addition when there is another player. */
const withOther: Record<string, string> = {
  'basket 2': '乙助攻甲打进两分。',
  'basket 3': '乙分球，甲三分命中！',
  'miss 2': '甲上篮被乙封盖。',
  'miss 3': '甲三分出手，被乙封盖。',
  'turnover 0': '甲被乙抢断。',
};

const quarters = ['第一节', '第二节', '第三节', '第四节'];
const halves = ['上半场', '下半场'];

/**
 * Any index past the regular periods is an overtime: 4 in quarters, 2 in halves.
 */
export const periodName = ({ league }: Fixture, period: number) =>
  (league.halves ? halves : quarters)[period] ?? '加时';

/** The text live of each period that has begun, the latest line first. Its ids follow from the order. */
export function basketballText(match: BasketballMatch, now: number) {
  const { fixture } = match;
  if (!isCovered(fixture, 'text')) return [];
  const { seed, id, home, away } = fixture;
  const elapsed = match.elapsed(now);
  const actions = match.actions(now);
  const random = new Random(seed, id, 'text');
  // Away first, then home.
  const score = [0, 0];
  let lines = 0;

  const tell = ({ kind, points, isHome, player, other }: Action) => {
    const key = `${kind} ${points}`;
    // Picked even if the text with another player replaces it, so that choice does not shift later
    // picks.
    const text = random.pick(texts[key]!);
    // 队 has no entry in the map and so becomes the team's name, as does 甲 or 乙 when that player is
    // absent.
    return ((other && withOther[key]) || text).replace(
      /[甲乙队]/g,
      name => ({ 甲: player?.name, 乙: other?.name })[name] ?? (isHome ? home : away).name,
    );
  };
  // A period left without text still runs through its actions, because later periods need its
  // points and line numbers.
  function writePeriod(period: BasketballPeriod, i: number) {
    const { from, end } = period;
    const name = periodName(fixture, i);
    // Reads the score at the moment of the call, so a basket has to be added before its line is
    // written.
    const write = (at: number, data: string, isHome = true) => {
      const time = clockAt(period, at);
      const scores = score.join(' - ');
      return { id: ++lines, data, time, scores, teamType: isHome ? 1 : 2, periodNum: i + 1, periodNumName: name };
    };
    const told = [write(from, `${name}开始`)];
    for (const action of actions) {
      // The end is exclusive, so an action on the border of two adjoining periods is told once.
      if (action.at < from || action.at >= end) continue;
      if (action.kind === 'basket') score[action.isHome ? 1 : 0]! += action.points;
      told.push(write(action.at, tell(action), action.isHome));
    }
    if (elapsed >= end - second) told.push(write(end, `${name}结束`));
    // Now and then nobody wrote about a period.
    return { name, data: (fixture.number + i) % 13 === 0 ? [] : told.reverse() };
  }
  return match.begun(now).map(writePeriod);
}

import type { Team } from '../match/leagues.ts';
import { logoOf } from '../match/sharedFields.ts';
import { worldRanking } from '../match/worldRanking.ts';
import { type Answers, type Params, Refusal } from '../world/Call.ts';
import { clubRanking } from './clubRanking.ts';
import { areaOfNation } from './nationAreas.ts';

const basketball = '/basketball/app-basketball-data-do';

/** How the server numbers what it ranks. */
const women = 2;
const clubs = 3;

const writeMonth = (date: Date) => `${date.getFullYear()}-${String(date.getMonth() + 1).padStart(2, '0')}`;

/** The months with a ranking, the latest first: women are ranked once in a quarter. */
function monthsOf(type: number, now: number) {
  const { length, step } = type === women ? { length: 5, step: 3 } : { length: 14, step: 1 };
  const today = new Date(now);
  const last = today.getMonth() - 1;
  return Array.from({ length }, (_, i) => {
    const month = type === women ? Math.floor((last + 1) / 3) * 3 - 1 : last;
    return writeMonth(new Date(today.getFullYear(), month - i * step));
  });
}

/** When the month that a call asks for was over; without one it means the latest. Nobody was ranked in July. */
function readMonth(params: Params, key: string, type: number, now: number) {
  const month = params.textOrNull(key) ?? monthsOf(type, now)[0]!;
  if (!monthsOf(type, now).includes(month)) throw new Refusal(400, `参数错误：${key}`);
  const [year, number] = month.split('-').map(Number) as [number, number];
  return number === 7 ? null : new Date(year, number).getTime();
}

interface Ranked {
  team: Team;
  rank: number;
}

/** The nations of a part of the world, with the users' own first, also where it stands far behind. */
function nationsIn<T extends Ranked>(rows: readonly T[], isThere: (team: Team) => boolean) {
  const there = rows.filter(({ team }) => isThere(team));
  const own = there.filter(({ team }) => team.traits.origin === 'home');
  return [...own, ...there.filter(row => !own.includes(row))];
}

/** Of a nation that has just been admitted nobody knows how it stood before, nor does it have a badge or a page. */
const isNew = ({ id }: Team, type: number) => type !== clubs && id % 100 === 21;

/** The world rankings of nations and clubs, month by month. */
export const worldRankAnswers: Answers = {
  '/data/app-do/rankMonthList': (params, { now }) =>
    monthsOf(params.integer('type'), now).map(rankMonth => ({ rankMonth })),

  '/data/app-do/rankList'(params, { now, world: { football } }) {
    const type = params.integer('type');
    const area = params.text('areaCn');
    const time = readMonth(params, 'rankMonth', type, now);
    if (time === null) return [];
    const rows =
      type === clubs
        ? clubRanking(football, time)
        : nationsIn(
            worldRanking(football, type === women ? 'women' : 'men', time),
            ({ name }) => !area || areaOfNation(name).name === area,
          );
    return rows.map(({ team, rank, rankChange, points }) => ({
      areaCn: type === clubs ? null : areaOfNation(team.name).name,
      logo: isNew(team, type) ? null : logoOf(team),
      nameChs: team.name,
      rank,
      rankChange: isNew(team, type) ? null : rankChange,
      score: Math.round(points * (type === clubs ? 2 : 5)),
      teamId: team.id,
      teamVtlId: isNew(team, type) ? null : team.id,
      type,
    }));
  },

  [`${basketball}/fibaRankMonth`]: (params, { now }) => monthsOf(params.integer('type'), now).map(month => ({ month })),

  [`${basketball}/fibaRank`](params, { now, world }) {
    const [type, region] = [params.integer('type'), params.integer('regionId')];
    const time = readMonth(params, 'month', type, now);
    if (time === null) return [];
    const all = worldRanking(world.basketball, type === women ? 'women' : 'men', time);
    return nationsIn(all, ({ name }) => !region || areaOfNation(name).regionId === region).map(
      ({ team, rank, rankChange, points }) => ({
        logo: isNew(team, type) ? null : logoOf(team),
        points: points * 1.9,
        positionChanged: isNew(team, type) ? null : rankChange,
        ranking: rank,
        regionId: areaOfNation(team.name).regionId,
        teamName: team.name,
        vtlTeamId: isNew(team, type) ? null : team.id,
      }),
    );
  },
};

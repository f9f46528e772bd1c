import { fixturesOf } from '../match/bySport.ts';
import { hasLeague } from '../plans/Plan.ts';
import type { Answers, Call } from '../world/Call.ts';
import type { Expert } from './Expert.ts';
import { type ExpertRecord, recordOf } from './ExpertRecord.ts';
import { expertsOf } from './Experts.ts';
import { liveFields, plansOnSale } from './expertFields.ts';

/** What a record is ranked by, and how that is written; nothing when it doesn't count. */
type Measure = (record: ExpertRecord) => { figure: number; value: string } | undefined;

/** Fewer plans say nothing about an expert. */
const least = 3;

const percent = (figure: number) => ({ figure, value: `${Math.floor(figure)}%` });

const byHits: Measure = record => {
  const hits = record.hits();
  return hits.total >= least && hits.percent >= 50 ? percent(hits.percent) : undefined;
};

/** In what has ended in the last days. */
const byHitsOf =
  (days: number): Measure =>
  record =>
    byHits(record.lately(days));

const byReturn =
  (plans?: number): Measure =>
  record => {
    const back = record.back(plans);
    return back.total >= least && back.percent > 100 ? percent(back.percent) : undefined;
  };

const byStreak =
  (kind: 'streak' | 'longestStreak'): Measure =>
  record =>
    record[kind] >= 2 ? { figure: record[kind], value: `${record[kind]}连红` } : undefined;

const byLastTen: Measure = record => {
  const { total, count } = record.hits(10);
  return total === 10 && count >= 6 ? { figure: count, value: `近10中${count}` } : undefined;
};

const within =
  (fits: (plan: ExpertRecord['plans'][number]) => boolean, measure: Measure): Measure =>
  record =>
    measure(record.within(fits));

/** The experts of a sport whose figure counts, the best first. */
function rank(call: Call, sportsId: number, measure: Measure, most = 50) {
  return expertsOf(call.world)
    .of(sportsId)
    .flatMap(expert => {
      const place = measure(recordOf(expert, sportsId, call));
      return place ? { ...place, expert } : [];
    })
    .sort((a, b) => b.figure - a.figure || a.expert.number - b.expert.number)
    .slice(0, most)
    .map(({ expert, value }, i) => ({ ...rankRow(expert, sportsId, call), index: i + 1, value, expert }));
}

function rankRow(expert: Expert, sportsId: number, call: Call) {
  const onSale = plansOnSale(expert, sportsId, call).length;
  return {
    userId: expert.userId,
    userLogo: expert.logo,
    userName: expert.name,
    isFocus: call.user?.people.has(expert.userId) ? 1 : 0,
    isSale: onSale ? 1 : 0,
    cnt: onSale,
  };
}

type Row = ReturnType<typeof rank>[number];

const rankList = (...query: Parameters<typeof rank>) => rank(...query).map(({ expert, cnt, ...row }) => row);

/** How an expert of the lobby or of a league looks under the keys of their list. */
function hotRow({ expert, ...row }: Row, sportsId: number, call: Call) {
  const record = recordOf(expert, sportsId, call);
  const figures = { hit: record.hits(10).percent, profit: Math.floor(record.back(10).percent) };
  return { ...row, ...figures, ...liveFields(expert, call), expertId: expert.expertId };
}

/** The chips of the lobby's football experts, by the number that the app sends. They agree with what the rankings open on. */
const chips: Readonly<Record<number, Measure>> = {
  1: byLastTen,
  2: byHitsOf(7),
  3: byReturn(10),
  4: byStreak('streak'),
};

const options = (entries: Readonly<Record<number, string>>) =>
  Object.entries(entries).map(([id, name], i) => ({ id: Number(id), name, sort: i + 1, status: 1 }));

const shown = 10;

export const ranks: Answers = {
  '/plan/app-rank-do/his': () => options({ 3: '近3天', 7: '近7天', 30: '近30天' }),
  '/plan/app-rank-do/profits': () => options({ 10: '近10场', 20: '近20场', 30: '近30场' }),
  '/plan/app-rank-do/leagues': (params, { world }) =>
    options(
      Object.fromEntries(
        fixturesOf(world, params.integer('id'))
          .leagues.filter(({ level }) => level !== 'small')
          .map(({ id, name }) => [id, name]),
      ),
    ),

  '/plan/app-rank-do/hitRank': (params, call) =>
    rankList(call, params.integer('sportsId'), byHitsOf(params.integer('day'))),
  '/plan/app-rank-do/profitRank': (params, call) =>
    rankList(call, params.integer('sportsId'), byReturn(params.integer('planCnt'))),
  '/plan/app-rank-do/redRank': (params, call) =>
    rankList(call, params.integer('sportsId'), byStreak(params.integer('red') === 1 ? 'streak' : 'longestStreak')),
  /** By hits or by return, in one league. */
  '/plan/app-rank-do/leagueRank'(params, call) {
    const league = params.integer('typeKey');
    const measure = params.integer('type') === 1 ? byHits : byReturn();
    return rankList(
      call,
      params.integer('sportsId'),
      within(plan => hasLeague(plan, league), measure),
    );
  },

  '/plan/app-rank-do/expertHot': (params, call) =>
    rank(call, 1, chips[params.integer('searchType')] ?? byLastTen, shown).map(row => hotRow(row, 1, call)),

  /** The sport stands alone; the app asks for basketball. */
  '/plan/app-expert-do/expertTop': (params, call) =>
    rank(call, params.digits(), byLastTen, shown).map(({ expert, value, cnt }) => ({
      ...liveFields(expert, call),
      expertId: expert.expertId,
      expertLogo: expert.logo,
      expertName: expert.name,
      expertInfo: expert.introduction,
      redKeepHigh: value,
      cnt,
    })),

  '/plan/app-plan-match-do/expertTopWithLeague'(params, call) {
    const [sportsId, league] = [params.integer('sportsId'), params.integer('leagueId')];
    const measure = within(plan => hasLeague(plan, league), byHits);
    return rank(call, sportsId, measure, shown).map(row => {
      const { userLogo, userName, value, ...rest } = hotRow(row, sportsId, call);
      return { ...rest, expertLogo: userLogo, expertName: userName, tag: value };
    });
  },
};

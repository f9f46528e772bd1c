import { jump } from '../resources/entries.ts';
import { type Answers, type Call, type Params, refuse } from '../world/Call.ts';
import { dayOf, readDay, startOf, writeTime } from '../world/calendar.ts';
import { paged } from '../world/paging.ts';
import { contestOf } from './Contest.ts';
import { chancesOf, placeGuess } from './chances.ts';
import { contestMatchRow, countsFor } from './contestMatchRow.ts';
import { readPicks } from './Guess.ts';
import { guessDayRow, guessDays } from './guessRows.ts';
import { rankList } from './ranks.ts';

/** How many days before today and after it the contest shows. */
const days = { before: 3, after: 3 };

function findMatch(params: Params, key: string, { world, now }: Call) {
  const match = contestOf(world).find(params.integer(key));
  return match && match.announcedAt <= now ? match : refuse('比赛不存在');
}

/** What is announced of a day. What can still be guessed comes before the rest. */
function matchesOn(day: number, { world, now }: Call) {
  const matches = contestOf(world)
    .on(day)
    .filter(({ announcedAt }) => announcedAt <= now);
  return [true, false].flatMap(isOpen => matches.filter(match => match.isOpen(now) === isOpen));
}

export const contestAnswers: Answers = {
  /** The matches of a day; without one, of today. */
  '/activity/app-ag-match/match/list'(params, call) {
    const today = dayOf(call.now);
    const day = readDay(params.text('id')) ?? today;
    return {
      ...countsFor(call),
      dayRank: 1,
      weekRank: 1,
      monthRank: 1,
      dayList: Array.from({ length: days.before + 1 + days.after }, (_, i) => ({
        day: writeTime(startOf(today - days.before + i)).slice(0, 10),
      })),
      list: matchesOn(day, call).map(match => contestMatchRow(match, call)),
    };
  },

  '/activity/app-ag-match/match/info': (params, call) => ({
    ...contestMatchRow(findMatch(params, 'id', call), call),
    ...countsFor(call),
  }),

  '/activity/app-ag-match/guess/count': (_, call) => chancesOf(call),

  '/activity/app-ag-match/guess/match'(params, call) {
    const match = findMatch(params, 'matchId', call);
    placeGuess(call, match, readPicks(match, params.text('item')));
    return true;
  },

  '/activity/app-ag-match/guess/list': (params, call) => paged(params, guessDays(call), day => guessDayRow(day, call)),

  '/activity/app-ag-match/rank/list': rankList,

  '/activity/app-ag-match/scrollbar': () => [
    { msg: '每日8场，猜中胜平负或总进球赢取球票', path: null },
    { msg: '日榜已更新，看看今天谁是预测之王', path: jump('/king/rank', 3) },
    { msg: '球票与积分同步到账，积分可兑换优惠券', path: jump('/home/task') },
    { msg: '每充值50元赠送1次预测机会，三个月内有效，比赛取消自动退还', path: jump('/my/recharge') },
  ],
};

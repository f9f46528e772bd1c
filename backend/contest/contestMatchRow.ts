import { logoOf } from '../match/sharedFields.ts';
import type { Call } from '../world/Call.ts';
import { shortTime } from '../world/calendar.ts';
import type { ContestMatch } from './ContestMatch.ts';
import { chancesOf, freeChances } from './chances.ts';
import { guessesOf, signOf, writePicks } from './Guess.ts';

/** The chances of a user; those that guests would have. */
export const countsFor = ({ world, now, user }: Call) =>
  user ? chancesOf({ world, now, me: user }) : { sendCount: freeChances({ world, now }), saveCount: 0 };

/** What a tap on the match offers. */
function captionOf(contest: ContestMatch, { user, now }: Call) {
  if (user && guessesOf(user).has(contest.id)) return '查看我的预测';
  if (contest.isOpen(now)) return '选择本场预测结果';
  return contest.isOff(now) ? '比赛取消' : '您未参加本场预测';
}

/** The text between the teams: the score that decides, and until then how the match stands. */
function middleOf(contest: ContestMatch, now: number) {
  const score = contest.score(now);
  if (score) return `${score.home}:${score.away}`;
  if (contest.isOff(now)) return contest.match.statusName(now);
  return contest.match.hasBegun(now) ? '进行中' : 'VS';
}

/** A match as the contest shows it, with what the caller has guessed. */
export function contestMatchRow(contest: ContestMatch, call: Call) {
  const { now, user } = call;
  const { match, questions, line } = contest;
  const { home, away, league, kickOff } = match.fixture;
  const guess = user && guessesOf(user).get(contest.id);
  const [result, total] = contest.score(now)
    ? questions.map(question => Number(signOf(contest.outcome(question)!)))
    : [];
  const [resultOdds, totalOdds] = questions.map(({ prices }) => [...prices.values()]);
  return {
    matchId: contest.id,
    leagueName: league.name,
    matchTime: shortTime(kickOff),
    homeName: home.name,
    homeLogo: logoOf(home),
    guestName: away.name,
    guestLogo: logoOf(away),
    guessStatus: captionOf(contest, call),
    guessTime: middleOf(contest, now),
    item: guess ? writePicks(contest, guess.picks) : null,
    spfLine: line,
    spfOdds: resultOdds,
    jqsOdds: totalOdds,
    spf: result ?? null,
    zjq: total ?? null,
    status: contest.isOpen(now) ? 1 : 2,
  };
}

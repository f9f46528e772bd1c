import { format } from 'date-fns';
import type { Call } from '../world/Call.ts';
import { shortTime, startOf } from '../world/calendar.ts';
import type { ContestMatch, Question } from './ContestMatch.ts';
import { type Guess, guessesOf, signOf, writePicks } from './Guess.ts';

/** The results of a play; with a goal that one side is given, also those with two. */
function playRow(contest: ContestMatch, { play, line, prices }: Question, now: number) {
  const score = contest.score(now);
  const block = (line: string | null) => ({
    line: Number(line) > 0 ? `+${line}` : (line ?? '0'),
    list: [...prices.keys()].map(key => ({
      [play.code === 1004 ? 'p' : 'i']: play.code === 1004 ? signOf(key) : key,
      r: score && play.outcome(score, Number(line)) === key ? 1 : 0,
    })),
  });
  return {
    matchId: contest.id,
    playType: play.code,
    playTypeName: play.name,
    [play.field]: play.isList ? [block(line), block(String(2 * Number(line)))] : block(line),
  };
}

/** What has become of a guess; nothing until it is settled. */
function outcomeOf({ match, picks }: Guess, now: number) {
  if (match.isOff(now)) return '比赛取消';
  if (now < match.settledAt) return null;
  const reward = match.reward(picks);
  return reward ? `${reward}球票` : '预测未中';
}

function guessRow(guess: Guess, now: number) {
  const { match, picks, time } = guess;
  const { home, away, league, kickOff } = match.match.fixture;
  const score = match.score(now);
  return {
    matchId: match.id,
    leagueName: league.name,
    matchTime: shortTime(kickOff),
    homeName: home.name,
    homeScore: score ? String(score.home) : null,
    guestName: away.name,
    guestScore: score ? String(score.away) : null,
    item: writePicks(match, picks),
    itemShowList: match.questions
      .filter(({ play }) => picks.has(play.code))
      .map(question => playRow(match, question, now)),
    scoreStr: outcomeOf(guess, now),
    createTime: format(time, 'yyyy-MM-dd HH:mm'),
  };
}

/** The days on whose matches the caller has guessed, the latest first. */
export const guessDays = ({ me }: Call) =>
  [...new Set([...guessesOf(me).values()].map(({ match }) => match.day))].sort((one, other) => other - one);

/** What the caller has guessed on a day. */
export function guessDayRow(day: number, { me, now }: Call) {
  const guesses = [...guessesOf(me).values()].filter(({ match }) => match.day === day);
  const settled = guesses.filter(({ match }) => match.settledAt <= now);
  const reward = settled.reduce((sum, { match, picks }) => sum + match.reward(picks), 0);
  const open = guesses.length - settled.length;
  return {
    guessDate: format(startOf(day), 'yyyy年M月d日'),
    scoreDate: reward ? `共获得${reward}球票` : null,
    scoreExt: open ? `${open}场待结算，赛后30分钟公布结果` : null,
    list: guesses.map(guess => guessRow(guess, now)),
  };
}

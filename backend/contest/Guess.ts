import type { Account } from '../account/Accounts.ts';
import { Refusal, refuse } from '../world/Call.ts';
import { kept } from '../world/kept.ts';
import type { ContestMatch, Picks, Question } from './ContestMatch.ts';

/** What a user has guessed, and what it has cost. */
export interface Guess {
  match: ContestMatch;
  time: number;
  picks: Picks;
  /** The free chances that it has used up, and the gifted ones. */
  free: number;
  gifted: number;
}

/** What a user has guessed, by match. */
export const guessesOf = kept((_: Account) => new Map<number, Guess>());

/** The most options that may be picked in a play. */
const most = 2;

/** How a guess is written: results as 3, 1 and 0, totals as the number of goals. */
const signs: Readonly<Record<string, string>> = { s: '3', p: '1', f: '0' };
export const signOf = (key: string) => signs[key] ?? key.slice(1);

/** The line stands before each option where there is one. */
const prefixOf = ({ line }: Question) => (line ? `${line}:` : '');

/** Writes a guess with its odds, such as "2#1002-12345(1:3_2.35)|1004-12345(2_3.60,3_4.80)". */
export function writePicks({ id, questions }: ContestMatch, picks: Picks) {
  const plays = questions.flatMap(question => {
    const { play, prices } = question;
    const options = picks.get(play.code)?.map(key => `${prefixOf(question)}${signOf(key)}_${prices.get(key)}`);
    return options ? `${play.code}-${id}(${options})` : [];
  });
  return `${plays.length}#${plays.join('|')}`;
}

/** Reads what the app sends, and refuses what is no guess on this match. */
export function readPicks({ id, questions }: ContestMatch, text: string): Picks {
  const [count, plays = ''] = text.split('#');
  const picks = new Map(plays.split('|').map(play => readPlay(play, id, questions)));
  if (!picks.size || String(picks.size) !== count) throw malformed();
  return picks;
}

const malformed = () => new Refusal(400, '参数错误：item');

function readPlay(text: string, id: number, questions: readonly Question[]) {
  const [, code, matchId, options] = /^(\d{4})-(\d+)\((.+)\)$/.exec(text) ?? [];
  const question = questions.find(({ play }) => String(play.code) === code);
  if (!question || matchId !== String(id)) throw malformed();
  const keys = options!.split(',').map(option => {
    const key = [...question.prices.keys()].find(key => option === `${prefixOf(question)}${signOf(key)}_1`);
    if (!key) throw malformed();
    return key;
  });
  if (new Set(keys).size < keys.length) throw malformed();
  if (keys.length > most) refuse('每个玩法最多选择两项');
  return [question.play.code, keys] as const;
}

import type { PlanMatchPlaysEntity } from '../plans/PlanMatchPlaysEntity';
import type { KingMatchEntity } from './KingMatchEntity';

/** What somebody guesses in a match: the labels of the options, in the order of choice. */
export interface Guess {
  /** The goals that the home side is given before the result counts. */
  line: number;
  results: readonly string[];
  totals: readonly string[];
}

/** By the number and by the letter that the server gives them. */
const results = [
  { code: '3', letter: 's', label: '主胜' },
  { code: '1', letter: 'p', label: '平局' },
  { code: '0', letter: 'f', label: '客胜' },
];
export const resultLabels = results.map(({ label }) => label);

const resultLabel = (sign: number | string | null) => results.find(({ code }) => code === String(sign))?.label;

const totalLabel = (goals: number | string) => `${goals}球${Number(goals) === 7 ? '及以上' : ''}`;
export const totalLabels = Array.from({ length: 8 }, (_, goals) => totalLabel(goals));

const plays = { result: '1001', resultWithLine: '1002', total: '1004' };

/** How the server writes guesses and their results. */
export const PlayTypeUtils = {
  /** Such as "2#1002-12345(1:3_1,1:1_1)|1004-12345(2_1)": each play by its number, and each option with its line. */
  encodePlayType(matchId: number, { line, results: chosen, totals }: Guess) {
    const prefix = line ? `${line}:` : '';
    const options: readonly (readonly [play: string, options: readonly string[]])[] = [
      [
        line ? plays.resultWithLine : plays.result,
        chosen.map(label => `${prefix}${results.find(result => result.label === label)!.code}_1`),
      ],
      [plays.total, totals.map(label => `${totalLabels.indexOf(label)}_1`)],
    ];
    const written = options.flatMap(([play, list]) => (list.length ? `${play}-${matchId}(${list})` : []));
    return `${written.length}#${written.join('|')}`;
  },

  /** Passes over plays of other kinds. */
  decodePlayType(text: string): Guess {
    const guess: Guess = { line: 0, results: [], totals: [] };
    for (const [, play, list = ''] of text.matchAll(/(\d{4})-\d+\(([^)]*)\)/g)) {
      const options = list.split(',').flatMap(option => {
        const [, line = 0, code] = /^(?:([+-]?\d+):)?(\d+)/.exec(option) ?? [];
        return code ? { line: Number(line), code } : [];
      });
      if (play === plays.total) guess.totals = options.map(({ code }) => totalLabel(code));
      else if (play === plays.result || play === plays.resultWithLine) {
        guess.line = options[0]?.line ?? 0;
        guess.results = options.map(option => resultLabel(option.code) ?? '未知');
      }
    }
    return guess;
  },

  /** The options that a result and a number of goals make come true, if they are known. */
  decodeScore: ({ spf, zjq }: KingMatchEntity) => [resultLabel(spf), zjq === null ? undefined : totalLabels[zjq]],

  /** The options of a play that have come true. Where it has several lines, that of the guess counts. */
  decodePlayResult(play: PlanMatchPlaysEntity, line: number): readonly string[] {
    const { code, blocks } = play;
    const own = blocks.length > 1 ? blocks.filter(block => Number(block.line) === line) : blocks;
    return own.flatMap(({ list }) => {
      const hit = list?.find(({ r }) => r === 1);
      if (code === 1004 && hit?.p) return totalLabel(hit.p);
      const isResult = code === 1001 || code === 1002;
      return (isResult && results.find(({ letter }) => letter === hit?.i)?.label) || [];
    });
  },
};

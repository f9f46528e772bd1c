import type { Fixtures } from '../match/Fixtures.ts';
import type { Team } from '../match/leagues.ts';
import type { Match } from '../match/Match.ts';

/** How a team has done in some matches. */
export function formIn(matches: readonly Match[], team: Team, { sport }: Fixtures) {
  const form = { played: matches.length, won: 0, drawn: 0, lost: 0, scored: 0, conceded: 0 };
  for (const { fixture } of matches) {
    const [home, away] = sport.scoreOf(fixture);
    const [own, other] = fixture.home === team ? [home, away] : [away, home];
    form.scored += own;
    form.conceded += other;
    form[own > other ? 'won' : own < other ? 'lost' : 'drawn']++;
  }
  return form;
}

/** Such as "3胜1平1负"; basketball knows no draws. */
export const writeForm = ({ won, drawn, lost }: ReturnType<typeof formIn>) =>
  `${won}胜${drawn ? `${drawn}平` : ''}${lost}负`;

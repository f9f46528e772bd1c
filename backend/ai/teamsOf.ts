import type { Match } from '../match/Match.ts';

/** Who plays whom, and the score after 90 minutes, which travels as texts. */
export function teamsOf(match: Match, now: number) {
  const { homeName, guestName, homeScore90, guestScore90 } = match.row(now);
  const write = (score: unknown) => (score == null ? null : String(score));
  return { homeName, guestName, homeScore: write(homeScore90), guestScore: write(guestScore90) };
}

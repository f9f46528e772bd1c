import type { Fixtures } from '../match/Fixtures.ts';
import type { Tie } from '../match/knockOut.ts';
import type { Team } from '../match/leagues.ts';
import type { Fixture } from '../match/Match.ts';
import type { Season } from '../match/Season.ts';

/** A tie as far as it is known by a time. */
export interface KnownTie {
  /** Null for who is still to be found. */
  teams: readonly (Team | null)[];
  /** Those that will be played for certain. */
  fixtures: readonly Fixture[];
  winner: Team | null;
}

/** The rounds of ties of a season, from the first one, as far as they are known. There are none before that one is drawn. */
export function tiesAt(season: Season, fixtures: Fixtures, now: number): readonly (readonly KnownTie[])[] {
  const isDrawn = ({ round }: Fixture) => season.isDrawn(round - 1, now);
  const isDecided = (tie: Tie) => tie.fixtures.every(fixture => fixtures.isOver(fixture, now));

  const rounds = (season.league.knockOuts ?? []).map((_, knockOut) => season.ties(knockOut));
  if (!rounds[0] || !isDrawn(rounds[0][0]!.fixtures[0]!)) return [];
  return rounds.map((ties, knockOut) =>
    ties.map(tie => {
      /** The best teams of a cup come from no tie. */
      const isKnown = (team: Team) => {
        const before = rounds[knockOut - 1]?.find(({ winner }) => winner === team);
        return !before || isDecided(before);
      };
      return {
        teams: tie.teams.map(team => (isKnown(team) ? team : null)),
        fixtures: tie.fixtures.filter(isDrawn),
        winner: isDecided(tie) ? tie.winner : null,
      };
    }),
  );
}

/** How the server names the rounds of a bracket, by the number of their ties. */
export const roads: Readonly<Record<number, string>> = { 8: 'roadVs16', 4: 'roadVs8', 2: 'roadVs4', 1: 'roadVs' };

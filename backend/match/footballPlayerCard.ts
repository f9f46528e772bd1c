/*
 * Finds one player in the lineups of a match and joins his profile, his figures up to now and the
 * rating drawn from them into one card, mostly written as texts.
 */
import type { FootballMatch } from './FootballMatch.ts';
import { playerFigures } from './footballFigures.ts';
import { bestPlayer, highlightsOf, ratingOf } from './footballRatings.ts';
import { logoOf } from './sharedFields.ts';

/** A player of the match's lineups with all that he has done in it so far. */
export function footballPlayerCard(match: FootballMatch, playerId: number, now: number) {
  const { home, away } = match.fixture;
  // Only the home side is searched here. Any other id is looked up among the away players, and one
  // found in neither gives null.
  const isHome = match.lineups[1].starters.concat(match.lineups[1].bench).some(({ id }) => id === playerId);
  const { starters, bench } = match.lineups[isHome ? 1 : 0];
  const player = [...starters, ...bench].find(({ id }) => id === playerId);
  if (!player) return null;

  const figures = playerFigures(match, player, now);
  // The figures named here are rewritten below, some under other names; the rest go out as they
  // are. Two goals, one a penalty, become "2(1)".
  const { hasPlayed, minutes, goals, penaltyGoals, assists, ...rest } = figures;
  const { name, country, number, age, height, weight, photo } = player.profile;
  return {
    ...rest,
    nameChs: name,
    countryCn: country,
    positionCn: player.position,
    number: String(number),
    age: String(age ?? 0),
    height: String(height),
    weight: String(weight),
    photo,
    logo: logoOf(isHome ? home : away),
    rating: ratingOf(match, player, now, figures)?.toFixed(2) ?? null,
    isBest: bestPlayer(match, now) === player,
    isFirstTeam: starters.includes(player),
    countArray: highlightsOf(figures),
    playingTime: hasPlayed ? String(minutes) : '-',
    goals: String(goals),
    goalsPenalty: `${goals}(${penaltyGoals})`,
    penaltyGoals: String(penaltyGoals),
    assist: String(assists),
    passRate: figures.totalPass ? figures.accuratePass / figures.totalPass : null,
  };
}

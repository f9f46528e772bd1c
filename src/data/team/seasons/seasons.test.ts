/*
 * Checks how a choice of season, league and scope moves between seasons of different shape, and
 * how two cards on one page share or part their requests. The first test uses SeasonChoice alone
 * with a load that succeeds; the second runs the statistics controller against a backend that
 * records each scope asked for.
 */
import { expect, test } from 'vitest';
import { answerInProcess } from '../../../../backend/inProcess';
import { LqTeamStatsController } from '../statistics/LqTeamStatsController';
import { LqTeamSeasonEntity } from './LqTeamSeasonEntity';
import { SeasonChoice } from './SeasonChoice';

/** A season with a league for each of these lists of scopes. */
const season = (seasonId: number, ...leagues: (readonly number[])[]) => ({
  seasonId,
  leagueInfo: leagues.map((scopes, i) => ({ leagueId: i + 1, scope: scopes.map(scopeId => ({ scopeId })) })),
});

test('another season keeps the places of league and scope, as far as it has them', () => {
  // In turn: two leagues, one league with two scopes, no leagues, and no list of leagues at all.
  const seasons = [season(3, [1], [1, 2, 5]), season(2, [4, 5]), season(1), { seasonId: 0 }];
  const choice = new SeasonChoice(
    () => seasons.map(json => new LqTeamSeasonEntity(json)),
    async () => true,
  );
  const part = () => choice.part && [choice.part.seasonId, choice.part.leagueId, choice.part.scopeId];
  expect(part()).toEqual([3, 1, 1]);
  choice.choose('league', 1);
  choice.choose('scope', 2);
  expect(part()).toEqual([3, 2, 5]);
  choice.choose('season', 1);
  // The season has one league, so place 1 falls back to 0. Place 2 is outside its two scopes and
  // falls back too, which gives scope 4.
  expect(part()).toEqual([2, 1, 4]);
  for (const place of [2, 3]) {
    choice.choose('season', place);
    expect(part()).toBeNull();
  }
  // The fallbacks change just what is read, not the places chosen, so league 1 and scope 2 count
  // again here.
  choice.choose('season', 0);
  expect(part()).toEqual([3, 2, 5]);
});

test('each card has the figures of its own scope: together if that is the same, and as before if they do not come', async () => {
  const backend = answerInProcess();
  const path = '/basketball/app-basketball-team-channel-do';
  const asked: number[] = [];
  const seasons = [season(2, [1, 6]), season(1, [6, 1])];
  backend.answers[`${path}/statisticsYear`] = () => seasons;
  backend.answers[`${path}/statistics`] = params => {
    // Notes each request that arrives, so that the test can tell one shared request from two.
    asked.push(params.integer('scopeId'));
    const scope = String(params.integer('scopeId'));
    return { teamRank: { teamRank: scope }, teamData: { pointsRank: scope } };
  };
  const { seasons: options, ranking, data } = new LqTeamStatsController(5);
  const shown = () => [ranking.figures.value?.teamRank?.teamRank, data.figures.value?.teamData?.pointsRank];

  await options.look();
  await Promise.all([ranking.figures.look(), data.figures.look()]);
  // Both cards start with scope 1, and a single request serves them.
  expect([asked, shown()]).toEqual([[1], ['1', '1']]);

  // Turns the same array that the backend answers with. The scopes now begin with 6: the data card
  // takes that, while the ranking stays with scope 1.
  seasons.reverse();
  await options.reload();
  await Promise.all([ranking.figures.reload(), data.figures.reload()]);
  expect([asked, shown()]).toEqual([
    [1, 1, 6],
    ['1', '6'],
  ]);

  // The choice moves to place 1 at once and goes back to 0 when the answer fails, with the old
  // figures kept.
  backend.trouble.next(`${path}/statistics`, { code: 500 });
  data.choice.choose('scope', 1);
  expect(data.choice.options.places.scope).toBe(1);
  await expect.poll(() => data.choice.options.places.scope).toBe(0);
  expect(shown()).toEqual(['1', '6']);
});

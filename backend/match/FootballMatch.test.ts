/*
 * Checks that the views of a football match agree at one fixed moment: lineups, statistics, player
 * cards and text live are held against the row, the events and the score. Most tests pick their
 * matches from one shared list by state. Several also demand that rare cases turn up in it, so
 * that no check passes merely because nothing reached it. The last test leaves the matches aside
 * and follows squads over the years.
 */
import { expect, test } from 'vitest';
import { minute } from '../world/calendar.ts';
import { World } from '../world/World.ts';
import type { FootballMatch } from './FootballMatch.ts';
import { kinds } from './footballCourse.ts';
import { footballPlayerCard } from './footballPlayerCard.ts';
import { footballStatistics } from './footballStatistics.ts';
import { footballText } from './footballText.ts';
import { footballPlaces, squadOf } from './squads.ts';

const evening = new Date(2026, 2, 5, 20, 2).getTime();
/**
 * The number is roughly how many matches the list shows. With far fewer, the tests that wait for
 * rare cases could fail.
 */
const { football } = new World({ now: () => evening, matches: 1000 });
const matches = football.current(evening) as FootballMatch[];

test('lines up eleven players of the squad who can play, as the formation says', () => {
  const formations = new Set<string | null>();
  for (const { lineups } of matches) {
    for (const { formation, starters, bench, absent } of lineups) {
      formations.add(formation);
      const players = [...starters, ...bench, ...absent.map(({ player }) => player)];
      // Nobody may appear twice, be it within a group or as both a starter and absent.
      expect(new Set(players).size).toBe(players.length);
      // Comparing the whole list says two things at once: the first starter is the goalkeeper, and
      // no other one is.
      expect(starters.map(({ position }) => position === '守门员')).toEqual(starters.map((_, i) => i === 0));
      expect(starters).toHaveLength(11);
      expect(bench.length).toBeGreaterThan(6);
    }
  }
  // The length of the text stands for the shape: '442' would count as 3. A lineup without a
  // formation gives undefined, and that has to occur as well.
  const lines = [...formations].map(formation => formation?.length);
  expect([3, 4, 5, undefined].every(count => lines.includes(count))).toBe(true);
});

test('adds the figures of the players up to those of the lists, and lets them only grow', () => {
  // Reads the leading number and drops what follows, so '55%' gives 55.
  const read = (text: string) => Number.parseInt(text, 10);
  for (const match of matches.filter(match => match.hasBegun(evening)).slice(0, 200)) {
    const row = match.row(evening) as Record<string, number>;
    const { topDetail, technicDetail } = footballStatistics(match, evening);
    const of = (kind: number) => {
      const { homeData, guestData } = topDetail.find(row => row.kind === kind)!;
      return [read(homeData), read(guestData)];
    };
    if (!match.length) continue;
    expect(of(6)).toEqual([row.homeCorner, row.guestCorner]);
    expect(of(11)).toEqual([row.homeYellow, row.guestYellow]);
    expect(of(13)).toEqual([row.homeRed, row.guestRed]);
    // The two sides share 100 here, so one side's figure can fall as the other's rises. That is
    // why this kind is skipped below, where figures may only grow.
    expect(of(14)[0]! + of(14)[1]!).toBe(100);
    const goals = match.events(evening).filter(({ kind }) => kind === kinds.goal || kind === kinds.penalty);
    expect(of(4)[0]! + of(4)[1]!).toBeGreaterThanOrEqual(goals.length);

    const earlier = footballStatistics(match, evening - 10 * minute);
    for (const [i, { kind, homeData, guestData }] of earlier.topDetail.entries()) {
      if (kind === 14) continue;
      // Rows are paired by index, so both times have to list the same kinds in the same order.
      expect(read(topDetail[i]!.homeData)).toBeGreaterThanOrEqual(read(homeData));
      expect(read(topDetail[i]!.guestData)).toBeGreaterThanOrEqual(read(guestData));
    }
    // The periods at the end add up to the whole.
    const shots = technicDetail.map(group => group.technicDetail.find(({ kind }) => kind === 3));
    // The first group is the whole match and the others its periods, as in 12 = 7 + 5. Groups
    // without this row drop out.
    const [all, ...periods] = shots.flatMap(shots => (shots ? read(shots.homeData) : []));
    expect(periods.reduce((sum, shots) => sum + shots, 0)).toBe(all);
  }
});

test('gives a player a card that agrees with his events', () => {
  const seen = new Set<string>();
  for (const match of matches.filter(match => match.isOver(evening)).slice(0, 200)) {
    const cards = match.lineups.flatMap(({ starters, bench }) =>
      [...starters, ...bench].map(({ id }) => footballPlayerCard(match, id, evening)!),
    );
    // A playing time that is empty or not a number counts as 0.
    const minutes = cards.map(({ playingTime }) => Number(playingTime) || 0);
    // A red card takes a player off, and the sum would fall short. Otherwise 22 players are on the
    // pitch throughout: 22 * 90 = 1980 minutes, or 22 * 120 = 2640 once there are more than two
    // periods.
    if (match.isFinished(evening) && !match.row(evening).homeRed && !match.row(evening).guestRed) {
      expect(minutes.reduce((sum, minutes) => sum + minutes, 0)).toBe(
        22 * (match.course.periods.length > 2 ? 120 : 90),
      );
    }
    const goals = match.events(evening).filter(({ kind }) => kind === kinds.goal || kind === kinds.penalty);
    expect(cards.reduce((sum, card) => sum + Number(card.goals), 0)).toBe(goals.length);
    expect(cards.filter(({ isBest }) => isBest).length).toBeLessThan(2);
    for (const card of cards) {
      if (card.isBest) seen.add('best');
      if (card.age === '0') seen.add('no age');
      if (!card.photo) seen.add('no photo');
      seen.add(card.rating ? 'rating' : 'no rating');
      if (card.rating) expect(Number(card.rating)).toBeLessThanOrEqual(10);
      expect(card.accuratePass).toBeLessThanOrEqual(card.totalPass);
      expect(card.shotsTarget).toBeLessThanOrEqual(card.shots);
    }
  }
  // Each variant has to occur at least once, or the conditions in the loop might never have been
  // put to the test.
  expect(seen).toEqual(new Set(['best', 'no age', 'no photo', 'rating', 'no rating']));
});

test('tells the events in the text live, each line under the same id while more follow', () => {
  let told = 0;
  for (const match of matches.filter(match => match.isPlaying(evening))) {
    const lines = footballText(match, evening);
    if (!lines.length) continue;
    told++;
    const earlier = footballText(match, evening - 10 * minute);
    // The newest line comes first, so the earlier text is the tail of this one: with 40 lines now
    // and 30 before, those from index 10 on have to be equal, ids included.
    expect(lines.slice(lines.length - earlier.length)).toEqual(earlier);
    const [home, guest] = match.score(evening);
    expect([lines[0]!.homeScore, lines[0]!.guestScore]).toEqual([home, guest]);
    for (const { player } of match.events(evening)) {
      expect(lines.some(({ content }) => content.includes(player.name))).toBe(true);
    }
  }
  expect(told).toBeGreaterThan(10);
  // Some matches in play have to be without a text, which the loop skips.
  expect(told).toBeLessThan(matches.filter(match => match.isPlaying(evening)).length);
});

test('ends the text live with the last whistle, or with what keeps a match from it', () => {
  const last = matches.filter(match => match.isOver(evening)).map(match => footballText(match, evening)[0]?.content);
  const endings = ['下半场结束。', '加时赛结束。', '点球大战', '比赛中断。', '比赛腰斩。'];
  // Matches without a text give undefined here and are passed over.
  for (const line of last) if (line) expect(endings.some(ending => line.startsWith(ending))).toBe(true);
  // The other direction: every ending has to occur in the list, and the empty array names those
  // that don't.
  expect(endings.filter(ending => !last.some(line => line?.startsWith(ending)))).toEqual([]);
});

test('renews a squad over the years, without a name or number twice', () => {
  // Takes the first club of each league. A cup that draws its teams from other leagues has no
  // clubs of its own, hence the check below.
  for (const [club] of football.leagues.map(({ clubs }) => clubs)) {
    if (!club) continue;
    const squads = [2025, 2026, 2035].map(
      year => squadOf(club, footballPlaces, 1, new Date(year, 9).getTime()).players,
    );
    for (const squad of squads) {
      expect(new Set(squad.map(({ name }) => name)).size).toBe(squad.length);
      expect(new Set(squad.map(({ profile }) => profile.number)).size).toBe(squad.length);
    }
    // Counts who is still there from the first squad, by id. After one year that is 11 to 24
    // players, after ten nobody.
    const stay = (squad: (typeof squads)[0]) => squad!.filter(({ id }) => squads[0]!.some(player => player.id === id));
    expect(stay(squads[1]!).length).toBeGreaterThan(10);
    expect(stay(squads[1]!).length).toBeLessThan(25);
    expect(stay(squads[2]!)).toEqual([]);
  }
});

import { dayOf, hour, startOf } from '../world/calendar.ts';
import { fateAt } from './fates.ts';
import { LeagueBook } from './LeagueBook.ts';
import type { League, Team } from './leagues.ts';
import { type Fixture, type Match, step } from './Match.ts';
import { Season } from './Season.ts';
import type { Sport } from './Sport.ts';
import { matchesOfRound, Timetable } from './Timetable.ts';

/** No match takes longer. */
const longest = 4 * hour;

/** Centuries ahead, yet still a date. */
const lastNumber = 1e8;

/**
 * All matches of a sport. Each follows from its number, which tells its day, its league and its round, so nothing is
 * stored and every answer finds the same match.
 *
 * Goals every half minute need far more matches than lists should show. So most of them belong to small leagues and
 * are listed only for the hours around their kick-off; those of the larger leagues are listed on their day, however far away.
 */
export class Fixtures {
  readonly sport: Sport;
  readonly seed: number;
  readonly leagues: readonly League[];
  readonly timetable: Timetable;
  readonly #shownBefore: number;
  readonly #shownAfter: number;
  readonly #matches = new Map<number, Match>();
  readonly #seasons = new Map<League, Map<number, Season>>();

  /** `matches` is about how many the list of the present shows. */
  constructor(sport: Sport, seed: number, matches: number) {
    this.sport = sport;
    this.seed = seed;
    const book = new LeagueBook(
      sport.id * 1000 + 1,
      seed,
      (league, year) => this.season(league, year).tables.finalOrder,
    );
    sport.addLeagues(book);
    this.leagues = book.leagues;
    this.timetable = new Timetable(this.leagues, sport.pause);
    const shown = (matches / sport.kickOffs) * step;
    this.#shownBefore = shown / 3;
    this.#shownAfter = (shown * 2) / 3;
  }

  get sportId() {
    return this.sport.id;
  }

  find(id: number) {
    const known = this.#matches.get(id);
    const number = (id - this.sport.id) / 10;
    if (known || !Number.isInteger(number) || number < 0 || number > lastNumber) return known;

    const date = this.timetable.find(number);
    const fixture =
      date &&
      this.season(date.league, date.year)
        .round(date.round)
        .find(match => match.number === number);
    if (!fixture) return undefined;
    const match = this.sport.create(fixture);
    this.#matches.set(id, match);
    return match;
  }

  isOver({ id, kickOff }: Fixture, now: number) {
    return kickOff + longest <= now || (kickOff < now && this.find(id)!.isOver(now));
  }

  /** How the server numbers the state of a match. Only for one of these hours it has to be worked out. */
  statusOf(fixture: Fixture, now: number) {
    const fate = fateAt(fixture, now);
    if (fate) return Number(this.sport.fates[fate.kind]);
    if (now < fixture.kickOff) return 1;
    return now < fixture.kickOff + longest ? Number(this.find(fixture.id)!.status(now)) : this.sport.finished;
  }

  season(league: League, year: number) {
    const seasons = this.#seasons.get(league) ?? new Map<number, Season>();
    this.#seasons.set(league, seasons);
    const season = seasons.get(year) ?? new Season(league, year, this);
    seasons.set(year, season);
    return season;
  }

  findTeam(id: number) {
    return this.#leagueOf(id)?.clubs.find(club => club.id === id);
  }

  #leagueOf(teamId: number) {
    return this.leagues[Math.floor(teamId / 100) - this.leagues[0]!.id];
  }

  /** The season of a league that has begun last. */
  seasonAt(league: League, time: number) {
    let year = new Date(time).getFullYear();
    while (this.timetable.roundsUntil(league, year, dayOf(time)) === 0) year--;
    return this.season(league, year);
  }

  /** The leagues and cups that a team may take part in, its own one first. */
  leaguesOf(team: Team) {
    const own = this.#leagueOf(team.id)!;
    return this.leagues.filter(
      ({ clubs, regions }) => clubs === own.clubs || regions.some(region => own.regions.includes(region)),
    );
  }

  /** The seasons of all leagues and cups that a team takes part in at a time. */
  seasonsOf(team: Team, time: number) {
    return this.leaguesOf(team)
      .map(league => this.seasonAt(league, time))
      .filter(({ teams }) => teams.includes(team));
  }

  /** The matches of a team in all leagues and cups, by time, as far as they are drawn at the time `now`. */
  fixturesOf(team: Team, from: number, to: number, now: number) {
    const [first, last] = [new Date(from).getFullYear() - 1, new Date(to).getFullYear()];
    const years = Array.from({ length: last - first + 1 }, (_, i) => first + i);
    const seasons = this.leaguesOf(team).flatMap(league => years.map(year => this.season(league, year)));
    const fixtures: Fixture[] = [];
    for (const season of seasons) {
      if (!season.teams.includes(team)) continue;
      const roundsUntil = (day: number) => this.timetable.roundsUntil(season.league, season.year, day);
      const last = roundsUntil(dayOf(to));
      for (let round = roundsUntil(dayOf(from) - 1); round < last && season.isDrawn(round, now); round++) {
        fixtures.push(...season.round(round).filter(({ home, away }) => home === team || away === team));
      }
    }
    return fixtures
      .filter(({ kickOff }) => kickOff >= from && kickOff < to)
      .sort((one, other) => one.kickOff - other.kickOff);
  }

  /** What is played around the time `now`, by kick-off: about thirty hours. */
  current(now: number) {
    return this.listed(now - Math.max(12 * hour, this.#shownAfter), now + Math.max(18 * hour, this.#shownBefore), now);
  }

  /** The matches that kick off from `from` up to `to`, by time, as far as they are listed at the time `now`. */
  listed(from: number, to: number, now: number) {
    const [nearFrom, nearTo] = [Math.max(from, now - this.#shownAfter), Math.min(to, now + this.#shownBefore)];
    const matches: Match[] = [];
    for (let day = dayOf(from); day <= dayOf(to); day++) {
      const midnight = startOf(day);
      for (const date of this.timetable.on(day)) {
        const [first, last] = date.league.level === 'small' ? [nearFrom, nearTo] : [from, to];
        for (let nth = 0; nth < matchesOfRound; nth++) {
          const kickOff = midnight + this.timetable.stepOf(date, nth) * step;
          if (kickOff < first || kickOff >= last) continue;
          if (!this.season(date.league, date.year).isDrawn(date.round, now)) break;
          const match = this.find((this.timetable.numberOf(date) + nth) * 10 + this.sport.id);
          if (match) matches.push(match);
        }
      }
    }
    return matches.sort((a, b) => a.fixture.kickOff - b.fixture.kickOff);
  }
}

const known = new Map<string, Fixtures>();

/** Worlds of the same numbers share their matches: nobody changes them, and drawing the seasons takes time. */
export function sharedFixtures(sport: Sport, seed: number, matches: number) {
  const key = [sport.id, seed, matches].join();
  const fixtures = known.get(key) ?? new Fixtures(sport, seed, matches);
  known.set(key, fixtures);
  return fixtures;
}

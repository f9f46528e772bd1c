import { weekday, writeTime } from '../world/calendar.ts';
import type { Fixture } from './Match.ts';

/** Whether there is intelligence on a match: 1 if there is, else 0. */
export const intelligenceOn = ({ number }: Fixture) => (number % 4 ? 0 : 1);

/** What the rows of both sports tell alike. Badges follow from the number, so every kind keeps occurring. */
export function makeSharedFields(fixture: Fixture) {
  const { id, number, kickOff, league, home } = fixture;
  return {
    id,
    leagueId: league.id,
    leagueName: league.name,
    // Nobody has given some small leagues a colour, nor some of their teams a badge.
    leagueColor: league.level === 'small' && league.id % 17 === 0 ? null : league.color,
    matchTime: writeTime(kickOff),
    homeName: home.name,
    homeLogo: logoOf(home),
    intelligence: intelligenceOn(fixture),
    video: number % 7 === 0 ? 1 : 0,
  };
}

export const logoOf = ({ id, traits }: Fixture['home']) =>
  traits.level === 'small' && id % 13 === 0 ? null : `/pictures/crest/${id}.svg`;

/** The match's number in the sports lottery, such as "周三105". */
export const lotteryNumber = ({ number, league, kickOff }: Fixture) =>
  league.level === 'first' || number % 6 === 0 ? weekday(kickOff) + writeNumber(number) : null;

export const writeNumber = (number: number) => String(number % 1000).padStart(3, '0');

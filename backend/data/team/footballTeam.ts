/*
 * Puts together the profile of one football team. Each team gets a head with its names, logo, type
 * and follow mark; only one whose league passes isWatched also gets its rank, last results,
 * honours, place facts and an introduction. The place facts are drawn from a generator seeded with
 * the world's seed and the team's id, while results and honours are worked out from its matches up
 * to the time of the call.
 */
import { groundOf } from '../../match/groundOf.ts';
import type { League, Team } from '../../match/leagues.ts';
import type { Call } from '../../world/Call.ts';
import { englishName } from '../../world/englishName.ts';
import { Random } from '../../world/Random.ts';
import { areaOfNation } from '../nationAreas.ts';
import { isWatched } from '../seasons.ts';
import { lastMatches, outcomeFor } from './form.ts';
import { honoursOf } from './honoursOf.ts';
import { findTeam, headOf, regionOf } from './teamFacts.ts';

/** How the server numbers the results of a profile, from a loss on. */
const resultStatuses = [0, 1, 3];

/** How it numbers the teams of nations, those of men and of women. Clubs are 0. */
export const typeOf = ({ nations, suffix }: League) => (nations ? (suffix ? 2 : 1) : 0);

/** What is known of a football team. */
export function footballTeam(id: number, call: Call) {
  const { football, seed } = call.world;
  const { team, league } = findTeam(football, id, call);
  const { rank, rankedIn, logo } = headOf(football, id, call);
  // Without a user the optional chain ends in undefined, so isFocus is 0 and not missing.
  const head = {
    nameChs: team.name,
    nameEn: englishName(team.name, team.traits.origin),
    logo,
    type: String(typeOf(league)),
    isFocus: call.user?.teams.of(football.sportId).includes(id) ? 1 : 0,
  };
  if (!isWatched(league)) return head;

  // Sorted by date only within each league, so honours[0] is the first league won in the order of
  // leaguesOf, not the latest title.
  const honours = honoursOf(football, team, call.now);
  return {
    ...head,
    rankName: rank,
    rankLeagueName: rankedIn,
    matchResultLast: lastMatches(football, team, call.now).map(fixture => ({
      leagueName: fixture.league.name,
      homeName: fixture.home.name,
      guestName: fixture.away.name,
      resultStatus: resultStatuses[1 + outcomeFor(team, fixture, football)],
    })),
    ...placeOf(team, league, seed),
    introduce: introductionOf(team, league, honours[0]?.league.name),
    honorView: honours.length
      ? honours.map(({ league, seasons }) => ({ leagueName: league.name, season: seasons, size: seasons.length }))
      : null,
  };
}

/** Small clubs have no site, and nobody has counted the seats of some. */
function placeOf(team: Team, { level, nations }: League, seed: number) {
  // One generator serves all draws in turn, so a new draw put between these would change the later
  // facts of each team. The street is picked even where no address is shown.
  const random = new Random(seed, team.id, 'place');
  // Days stop at 28, which even February has. Draws of 1904, 3 and 7 give 1904-03-07.
  const founded = `${random.between(1895, 2009)}-${pad(random.between(1, 12))}-${pad(random.between(1, 28))}`;
  // Seats come in hundreds: a draw of 45 means 4500.
  const seats = 100 * (level === 'small' ? random.between(5, 60) : random.between(80, 900));
  const street = random.pick(['体育路', '滨江大道', '建设路', '球场街']);
  return {
    foundingDate: founded,
    countryCn: regionOf(team),
    areaCn: nations ? areaOfNation(team.name).name : null,
    gymCn: nations ? null : groundOf(team, seed),
    capacity: random.chance(0.8) ? String(seats) : null,
    addrCn: level === 'small' ? null : `${regionOf(team) ?? team.name}${street}${random.between(1, 300)}号`,
    website: level === 'small' ? null : `https://www.team${team.id}.example`,
  };
}

const pad = (number: number) => String(number).padStart(2, '0');

/** Large clubs tell of themselves in lines of HTML, the first ones with a picture. */
function introductionOf({ id, name }: Team, { level, nations, name: league }: League, won: string | undefined) {
  if (level === 'small') return null;
  const picture = level === 'first' ? `<img src="/pictures/crest/${id}.svg" width="96" alt="${name}" />` : '';
  // A title goes first: a nation that has won a cup gets the sentence on the cup, not the one on
  // nations.
  const history = won
    ? `球队曾夺得${won}冠军，主场比赛常常座无虚席。`
    : nations
      ? '队员效力于各国联赛，每四周集结一次。'
      : '球队以青训见长，多名球员出自自家学院。';
  // The line break is part of the text, and the second line starts at the margin so that no
  // indentation gets into it.
  return `${picture}<p>${name}是征战${league}的球队，球迷遍布各地。</p>
<p>${history}</p><p>&nbsp;</p><p>更多消息见<a href="https://www.team${id}.example">官方网站</a>。</p>`;
}

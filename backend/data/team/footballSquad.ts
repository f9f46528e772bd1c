import type { Team } from '../../match/leagues.ts';
import type { Player } from '../../match/Player.ts';
import { footballPlaces, squadOf } from '../../match/squads.ts';
import type { Call } from '../../world/Call.ts';
import { towns } from '../../world/names.ts';
import { Random } from '../../world/Random.ts';
import { isWatched } from '../seasons.ts';
import { typeOf } from './footballTeam.ts';
import { findTeam } from './teamFacts.ts';

/** The squad of a football team: its coach, then the players of each position. */
export function footballSquad(id: number, call: Call) {
  const { football, seed } = call.world;
  const { team, league } = findTeam(football, id, call);
  if (!isWatched(league)) return [];
  const { coach, players } = squadOf(team, footballPlaces, seed, call.now);
  const type = typeOf(league);

  const write = (player: Player) => {
    const { name, number, age, country, photo, worth } = player.profile;
    const club = type ? clubOf(player, team, seed) : team.name;
    return {
      playerId: player.id,
      playerCn: name,
      place: player.position,
      number: String(number),
      age: age === null ? null : String(age),
      countryCn: country,
      photo,
      type,
      teamCn: club,
      value: club ? String(worth) : '0',
    };
  };
  const positions = [...new Set(players.map(({ position }) => position))];
  return [
    { title: '主教练', list: [{ playerCn: coach, place: '主教练', type }] },
    ...positions.map(title => ({ title, list: players.filter(({ position }) => position === title).map(write) })),
  ];
}

/** Those who play for their nation earn their money in leagues that nobody here follows, or have no club. */
function clubOf({ id }: Player, { traits }: Team, seed: number) {
  const random = new Random(seed, id, 'club');
  const town = random.pick(towns[traits.origin]);
  return random.chance(0.1) ? null : town + random.pick(['体育会', '骑士', '航海者']);
}

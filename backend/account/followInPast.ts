import { expertsOf } from '../experts/Experts.ts';
import { reader } from '../news/people.ts';
import type { World } from '../world/World.ts';
import type { Account } from './Accounts.ts';

/** Lets somebody who has long been here follow people, leagues and teams. */
export function followInPast(me: Account, world: World) {
  for (let number = 0; number < 25; number++) me.people.add(reader(number, world.seed).userId);
  for (const expert of expertsOf(world).all.slice(0, 12)) me.people.add(expert.userId).add(expert.expertId);
  for (const { sportId, leagues } of [world.football, world.basketball]) {
    for (const { id, clubs } of leagues.filter(({ level }) => level === 'first').slice(0, 5)) {
      me.leagues.add(sportId, id);
      for (const club of clubs.slice(0, 2)) me.teams.add(sportId, club.id);
    }
  }
}

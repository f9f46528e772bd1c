import type { Account } from '../account/Accounts.ts';
import type { World } from '../world/World.ts';
import { leagueChannelsOf } from './channelAnswers.ts';

/**
 * Gives somebody who has long been here more football leagues among the tabs of the data centre than one looks at in a
 * week, and no basketball.
 */
export function chooseInPast(me: Account, { football }: World) {
  const channels = leagueChannelsOf(me);
  const highest = football.leagues.filter(({ level, cup }) => level === 'first' && !cup);
  const youth = football.leagues.filter(({ under }) => under === 21);
  channels.set(
    1,
    [...highest, ...youth.slice(0, 4)].map(({ id }) => id),
  );
  channels.set(2, []);
}

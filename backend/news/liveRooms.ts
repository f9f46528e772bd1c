import { fixturesOf, sportOf } from '../match/bySport.ts';
import { plansOf } from '../plans/Plans.ts';
import { nameOf } from '../plans/texts.ts';
import { videoOf } from '../video/videoOf.ts';
import type { Call } from '../world/Call.ts';
import { hour, writeTime } from '../world/calendar.ts';
import { Random } from '../world/Random.ts';

const statuses = { coming: 0, live: 1, over: 2 };

/** The rooms in which experts talk about matches of a sport: those on air first, then the next ones, then the last. */
export function liveRooms(sportsId: number, { world, now }: Call) {
  const matches = fixturesOf(world, sportsId).listed(now - 5 * hour, now + 8 * hour, now);
  const rooms = matches.flatMap(match => {
    const { id, kickOff } = match.fixture;
    const status = match.isPlaying(now) ? statuses.live : match.isOver(now) ? statuses.over : statuses.coming;
    return plansOf(world)
      .hostsOf(match)
      .map(({ expertId, name, logo, number }) => ({
        expertId,
        expertLogo: logo,
        expertName: name,
        hot: status === statuses.coming ? null : new Random(world.seed, id, number, 'room').between(20, 30_000),
        image: `/pictures/room/${id}_${1000 + number}.svg`,
        matchId: id,
        matchTime: writeTime(kickOff),
        message: null,
        sportsId: sportOf(match),
        status,
        title: nameOf(match, ' VS '),
        url: videoOf(match, 'live'),
      }));
  });
  const order = [statuses.live, statuses.coming, statuses.over];
  return rooms.sort((a, b) => order.indexOf(a.status) - order.indexOf(b.status));
}

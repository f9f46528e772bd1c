import type { Team } from '../match/leagues.ts';
import type { Player } from '../match/Player.ts';
import type { Season } from '../match/Season.ts';
import { changesOf, footballPlaces, squadOf } from '../match/squads.ts';
import type { Call } from '../world/Call.ts';
import { hour, writeTime } from '../world/calendar.ts';
import { Random } from '../world/Random.ts';

const day = 24 * hour;

/** How long before its first match a season begins for those who buy players. */
const eve = 60 * day;

interface Deal {
  from?: Team;
  to?: Team;
  /** What stands for a team that he comes from or goes to, if it is none of the league. */
  other?: string;
  type: string;
  isPaid?: boolean;
}

/** A new player comes from the reserves of another team, or from his own team's youth. */
function findArrival(random: Random, to: Team, teams: readonly Team[]): Deal {
  const from = random.pick(teams);
  if (from === to || random.chance(0.3)) return { to, other: `${to.name}青年队`, type: '青训提拔' };
  return random.chance(0.15) ? { from, to, type: '租借' } : { from, to, type: '转会', isPaid: true };
}

const findDeparture = (from: Team, { profile }: Player): Deal =>
  (profile.age ?? 0) > 30 ? { from, other: '退役', type: '退役' } : { from, other: '自由球员', type: '合同到期' };

/** Who has changed the team in a football season so far, as their squads tell it. */
export function transfersOf(season: Season, { world: { seed }, now }: Call) {
  const { league, teams, name } = season;
  const changes = changesOf(teams[0]!, season.begin - eve, Math.min(season.end, now)).reverse();

  function write(player: Player, { from, to, other, type, isPaid }: Deal, change: number, period: number) {
    const { age, country, height, weight, photo, worth } = player.profile;
    const random = new Random(seed, player.id, 'deal');
    const years = random.between(0, 4);
    return {
      playerId: player.id,
      nameChs: player.name,
      photo,
      age,
      countryCn: country,
      height: String(height),
      weight: String(weight),
      positionCn: player.position,
      transferPeriod: String(period),
      transferTime: writeTime(change - random.between(0, 25) * day),
      transferTypeCn: type,
      fromTeamId: from?.id ?? null,
      fromTeamCn: from?.name ?? other,
      toTeamId: to?.id ?? null,
      toTeamCn: to?.name ?? other,
      // Nobody tells the fee of some.
      money: isPaid && random.chance(0.9) ? String(Math.ceil((worth * (0.8 + random.next() * 0.6)) / 10) * 10) : null,
      endTime: to && years ? writeTime(new Date(new Date(change).getFullYear() + years, 5, 30).getTime()) : null,
    };
  }
  const transfers = changes.flatMap((change, i) =>
    teams.flatMap(team => {
      const [before, after] = [change - day, change + day].map(
        time => squadOf(team, footballPlaces, seed, time).players,
      ) as [readonly Player[], readonly Player[]];
      const missing = (squad: readonly Player[], others: readonly Player[]) =>
        squad.filter(({ id }) => !others.some(player => player.id === id));
      return [
        ...missing(after, before).map(player => {
          const deal = findArrival(new Random(seed, player.id, 'transfer'), team, teams);
          return write(player, deal, change, i + 1);
        }),
        ...missing(before, after).map(player => write(player, findDeparture(team, player), change, i + 1)),
      ];
    }),
  );
  return {
    periods: changes.map((change, i) => ({ key: i + 1, value: nameWindow(change) })),
    teams: teams.map(({ id, name: nameChs }, i) => ({
      leagueId: league.id,
      nameChs,
      teamId: id,
      rank: i + 1,
      season: name,
    })),
    transfers,
  };
}

function nameWindow(time: number) {
  // Some windows open in the last days of a year.
  const date = new Date(time + 7 * day);
  return `${date.getFullYear()}年${date.getMonth() < 3 ? '冬季' : '夏季'}`;
}

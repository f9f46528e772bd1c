import type { How } from '../../core/Load';
import { readRows, rowsOf } from '../../core/readRows';
import { object, optional, type Reader, type Type } from '../../core/record';
import { ask } from '../../server/ask';
import { LeagueChannelEntity } from '../LeagueChannelEntity';
import { LqScheduleGroupEntity, ZqScheduleRoundEntity } from './schedule/ScheduleRound';
import { LqLeaguePointsEntity } from './standings/LqLeaguePointsEntity';
import { ZqLeaguePointsEntity } from './standings/ZqLeaguePointsEntity';
import { StatOptionEntity } from './statistics/StatsEntity';
import { LeagueTransferEntity } from './transfers/LeagueTransferEntity';

/** A season of a league. Football names it by its text, basketball by its id. */
export interface LeagueSeason {
  leagueId: number;
  season: string;
  seasonId: number;
}

const football = '/data/app-channel-do';
const basketball = '/basketball/app-basketball-data-do';

/** What is ranked in a season. The calls of both sports differ only in where they begin, and in how they name it. */
type Ranked = 'team' | 'player';

const nameSeason = (sportIndex: number, { leagueId, season, seasonId }: LeagueSeason) =>
  sportIndex === 0 ? { vtlLeagueId: leagueId, season } : { vtlLeagueId: leagueId, seasonId };

const readKinds: Reader<StatOptionEntity[]> = (json, key) =>
  readRows(StatOptionEntity, json && object(json, key).searchTypes);

/** The server's calls about a league and its seasons. The sports count from 0, football. */
export const LeagueApi = {
  /** A list of one league, or of none if the server knows none of this id. */
  getChannel(leagueId: number, sportIndex: number, how: How) {
    const path = sportIndex === 0 ? '/data/app-do/leagueChannelById' : `${basketball}/leagueBbChannelById`;
    return ask(path, rowsOf(LeagueChannelEntity), { leagueId: String(leagueId) }, { ...how, anyCode: true });
  },

  getZqPoints: ({ leagueId, season }: LeagueSeason, how: How) =>
    ask(`${football}/cupStanding`, optional(ZqLeaguePointsEntity), { vtlLeagueId: leagueId, season }, how),

  getLqPoints: ({ leagueId, seasonId }: LeagueSeason, how: How) =>
    ask(`${basketball}/rank`, optional(LqLeaguePointsEntity), { leagueId, seasonId }, how),

  getZqSchedule: ({ leagueId, season }: LeagueSeason, how: How) =>
    ask('/data/app-do/schedule', rowsOf(ZqScheduleRoundEntity), { leagueId, season }, { ...how, anyCode: true }),

  getLqSchedule({ leagueId, seasonId }: LeagueSeason, how: How) {
    const params = { leagueId, seasonId: String(seasonId) };
    return ask(`${basketball}/schedule`, rowsOf(LqScheduleGroupEntity), params, { ...how, anyCode: true });
  },

  /** By what teams or players can be ranked. */
  getCategory: (ranked: Ranked, sportIndex: number, season: LeagueSeason, how: How) =>
    ask(`${sportIndex === 0 ? football : basketball}/${ranked}Struct`, readKinds, nameSeason(sportIndex, season), how),

  /** One of these rankings, by the key of its kind. */
  getRanking<T>(
    ranked: Ranked,
    type: Type<T>,
    sportIndex: number,
    season: LeagueSeason,
    searchType: number | null,
    how: How,
  ) {
    const path = `${sportIndex === 0 ? football : basketball}/${ranked}`;
    const anyCode = ranked === 'player' && sportIndex !== 0;
    return ask(path, optional(type), { ...nameSeason(sportIndex, season), searchType }, { ...how, anyCode });
  },

  getZqTransfer: ({ leagueId, season }: LeagueSeason, how: How) =>
    ask(`${football}/transfer`, optional(LeagueTransferEntity), { vtlLeagueId: leagueId, season }, how),
};

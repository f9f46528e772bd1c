import type { How } from '../../core/Load';
import { rowsOf, savedRowsOf } from '../../core/readRows';
import { ask, done } from '../../server/ask';
import { userId } from '../../server/LocalStore';
import { LeagueChannelEntity } from '../LeagueChannelEntity';
import { LeagueItemEntity } from '../LeagueItemEntity';
import { ChannelAreaEntity } from './ChannelAreaEntity';
import { LqRankEntity, LqRankMonthEntity, ZqRankEntity, ZqRankMonthEntity } from './ranking/RankEntity';

const football = '/data/app-do';
const basketball = '/basketball/app-basketball-data-do';

const pathOf = (sportIndex: number, forFootball: string, forBasketball: string) =>
  sportIndex === 0 ? `${football}/${forFootball}` : `${basketball}/${forBasketball}`;

const named = () => ({ userId: userId() || null });

/** The server's calls about the leagues of the data centre and the world rankings. The sports count from 0, football. */
export const DataCentreApi = {
  /**
   * The leagues that the user keeps among their tabs; guests have some as well. What comes with a refusal doesn't count: an
   * empty list could be saved over theirs.
   */
  myChannels: (sportIndex: number, how: How) =>
    ask(pathOf(sportIndex, 'leagueChannel', 'leagueBbChannelList'), savedRowsOf(LeagueChannelEntity), named(), how),

  updateChannel(channels: readonly LeagueChannelEntity[], sportIndex: number, how?: How) {
    const params = { leagueIds: channels.map(({ leagueId }) => leagueId), ...named() };
    return ask(pathOf(sportIndex, 'leagueChannelUpdate', 'leagueBbChannelUpdate'), done, params, how);
  },

  /** All leagues, by the parts of the world and their countries. */
  channelsAll(sportIndex: number, how: How) {
    const path = pathOf(sportIndex, 'leagueChannelAll', 'leagueBbChannelAll');
    return ask(path, rowsOf(ChannelAreaEntity), undefined, { ...how, anyCode: true });
  },

  /** The leagues that play today. Here the sports count from 1. */
  recentChannel: (sportsId: number, how: How) =>
    ask(`${football}/todayLeague`, rowsOf(LeagueItemEntity), { sportsId }, { ...how, anyCode: true }),

  getZqRankMonth: (type: number, how: How) =>
    ask(`${football}/rankMonthList`, rowsOf(ZqRankMonthEntity), { type }, how),

  getZqRank: (type: number, rankMonth: string | null, areaCn: string, how: How) =>
    ask(`${football}/rankList`, rowsOf(ZqRankEntity), { type, rankMonth, areaCn }, how),

  getLqRankMonth: (type: number, how: How) =>
    ask(`${basketball}/fibaRankMonth`, rowsOf(LqRankMonthEntity), { type }, how),

  getLqRank: (type: number, month: string | null, regionId: number, how: How) =>
    ask(`${basketball}/fibaRank`, rowsOf(LqRankEntity), { type, month, regionId }, how),
};

import type { RouteName } from '../../core/Route';
import { basketball, football, type Sport } from '../../sport/Sport';

export interface SettingRow {
  title: string;
  /** The type id of its setting. */
  type: number;
  /** Under which the analytics know its taps. */
  code?: string;
}

interface Alert extends SettingRow {
  /** The rows that choose its sounds, with the argument that their page takes. */
  sounds: readonly (SettingRow & { side: number })[];
}

/** What the settings pages of a sport show; a setting is named by its type id. */
export interface SportSettings extends Sport {
  /** Of its settings page. */
  route: RouteName;
  event: string;
  tipScope: SettingRow;
  alerts: readonly Alert[];
  popupScope: SettingRow;
  shareFilter: SettingRow;
  listData: readonly SettingRow[];
  odds: SettingRow & { route: RouteName; typeRoute: RouteName; typeNames: 'zqOddsTypeNames' | 'lqOddsTypeNames' };
  /** Whether the choice of the odds stays while they are off. */
  keepsOddsRows: boolean;
  oddsTypes: number;
  oddsCompany: number;
  liveOdds: number;
  followPush: SettingRow & { route: RouteName };
  notices: readonly SettingRow[];
}

export const footballSettings: SportSettings = {
  ...football,
  route: '/soccer/config',
  event: 'zqpd_szan',
  tipScope: { title: '提醒范围', type: 1101, code: '0' },
  alerts: [
    {
      title: '进球提示',
      type: 1102,
      code: '1',
      sounds: [
        { title: '主队进球声音', type: 1103, code: '2', side: 0 },
        { title: '客队进球声音', type: 1104, code: '3', side: 1 },
      ],
    },
    { title: '红牌提示', type: 1105, code: '4', sounds: [] },
  ],
  popupScope: { title: '弹窗范围', type: 1106, code: '5' },
  shareFilter: { title: '全部、赛程、赛果频道共享筛选条件', type: 1107, code: '6' },
  odds: {
    title: '指数',
    type: 1201,
    code: '7',
    route: '/soccer/oddsConfig',
    typeRoute: '/soccer/oddsType',
    typeNames: 'zqOddsTypeNames',
  },
  keepsOddsRows: false,
  oddsTypes: 1207,
  oddsCompany: 1208,
  liveOdds: 1209,
  listData: [
    { title: '球队排名', type: 1202, code: '8' },
    { title: '彩种编号', type: 1203, code: '9' },
    { title: '红黄牌', type: 1205, code: '11' },
    { title: '角球', type: 1206, code: '12' },
  ],
  followPush: { title: '关注足球比赛', type: 1001, code: '13', route: '/soccer/pushConfig' },
  notices: [
    { title: '首发阵容', type: 1002 },
    { title: '开赛（赛前5分钟）', type: 1003 },
    { title: '赛果', type: 1004 },
    { title: '进球', type: 1005 },
    { title: '红牌', type: 1006 },
    { title: '黄牌', type: 1007 },
    { title: '角球', type: 1008 },
  ],
};

export const basketballSettings: SportSettings = {
  ...basketball,
  route: '/basketball/config',
  event: 'lqpd_szan',
  tipScope: { title: '提醒范围', type: 2101, code: '0' },
  alerts: [{ title: '赛果提醒', type: 2102, code: '1', sounds: [] }],
  popupScope: { title: '弹窗范围', type: 2103, code: '2' },
  shareFilter: { title: '全部、赛程、赛果频道共享筛选条件', type: 2104, code: '3' },
  odds: {
    title: '指数',
    type: 2201,
    route: '/basketball/oddsConfig',
    typeRoute: '/basket/oddsType',
    typeNames: 'lqOddsTypeNames',
  },
  keepsOddsRows: true,
  oddsTypes: 2207,
  oddsCompany: 2208,
  liveOdds: 2209,
  listData: [
    { title: '球队排名', type: 2202, code: '5' },
    { title: '彩种编号', type: 2203, code: '6' },
  ],
  followPush: { title: '关注篮球比赛', type: 2001, code: '7', route: '/basket/pushConfig' },
  notices: [
    { title: '开赛（赛前5分钟）', type: 2002 },
    { title: '赛果', type: 2003 },
  ],
};

/** The sport of a settings page: its route tells it, or, where both sports share the route, its argument. */
export const settingsOf = ({ name, args }: { name: string; args: unknown }) =>
  name.startsWith('/soccer/') || (name.startsWith('/odds/') && !args) ? footballSettings : basketballSettings;

import type { League } from '../match/leagues.ts';
import { regions } from '../match/regions.ts';

/** The parts of the world that the data centre lists, in its order. Nobody plays in the last one. */
export const areas = ['国际', '亚洲', '欧洲', '大洋洲'] as const;

/** Small leagues stand together by who plays in them. */
const kinds: readonly [RegExp, string][] = [
  [/^U\d|青年/, '青年赛事'],
  [/女/, '女子赛事'],
  [/学/, '校园赛事'],
  [/[预备二]队/, '预备队赛事'],
  [/城市|乡镇/, '城乡赛事'],
  [/职工|企业/, '职工赛事'],
];

/** Where a league stands among all others: in a part of the world, and there under a region or what else it is. */
export function countryOf({ name, fullName = name, level, origin, suffix = '', nations, regions: shared }: League) {
  if (nations) return { area: areas[0], country: '国家队赛事' };
  if (shared.length > 1) return { area: areas[0], country: `${name.slice(0, 2)}赛事` };
  const area = origin === 'home' ? areas[1] : areas[2];
  if (level === 'small') return { area, country: kinds.find(([fits]) => fits.test(suffix))?.[1] ?? '业余赛事' };
  return { area, country: regions.find(region => fullName.startsWith(region.name))!.name };
}

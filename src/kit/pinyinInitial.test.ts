import { expect, test } from 'vitest';
import { pinyinInitial } from './pinyinInitial';

test.each([
  ['A', '阿甲 澳超 奥甲'],
  ['B', '巴甲 秘鲁甲 冰岛超'],
  ['C', '超级杯 重庆联'],
  ['D', '德甲 丹超'],
  ['E', '俄超 厄瓜甲'],
  ['F', '法甲 芬超'],
  ['G', '哥伦甲'],
  ['H', '荷甲 韩K联'],
  ['J', '捷甲 解放者杯'],
  ['K', '克罗甲 卡塔尔联'],
  ['L', '罗甲 联赛杯'],
  ['M', '美职联 墨超'],
  ['N', '挪超 南非超'],
  ['O', '欧冠'],
  ['P', '葡超'],
  ['Q', '球会友谊'],
  ['R', '日职联 瑞典超'],
  ['S', '世预赛 沙特联 苏超'],
  ['T', '土超 泰超'],
  ['W', '乌超 委内超'],
  ['X', '西甲 希腊超'],
  ['Y', '英超 意甲 亚冠'],
  ['Z', '中超 智利甲'],
  ['K', 'K联赛 k联赛'],
  ['2', '2026世界杯'],
  ['', ''],
])('%s stands for %s', (letter, names) => {
  expect(new Set(names.split(' ').map(pinyinInitial))).toEqual(new Set([letter]));
});

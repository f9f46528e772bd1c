import { expect, test } from 'vitest';
import { LqConfig } from './LqConfig';
import { PushConfig } from './PushConfig';
import { ZqConfig } from './ZqConfig';

const zq = (stored: Record<number, string>) =>
  ZqConfig.fromJson(new Map(Object.entries(stored).map(([id, text]) => [Number(id), text])));

test('writes the settings in the order in which they are kept', () => {
  expect(new ZqConfig().toStringJson()).toBe(
    '{"1101":"1","1102":"0","1103":"4","1104":"3","1105":"0","1106":"1","1107":"1","1001":"1","1002":"1","1003":"1",' +
      '"1004":"1","1005":"1","1006":"1","1007":"0","1008":"0","1201":"1","1202":"1","1203":"1","1204":"1","1205":"1",' +
      '"1206":"1","1207":"0,1,2","1208":"1","1209":"1"}',
  );
  expect(new PushConfig().toStringJson()).toBe('{"0":"1","1":"1","2":"1","3":"1","101":"1"}');
  expect(new LqConfig().toJson()).toHaveLength(13);
});

test('reads stored settings over the defaults', () => {
  const config = zq({ 1102: '', 1105: '0,2', 1207: '1', 1007: '1', 1008: '1', 9999: '5' });
  expect(config).toMatchObject({ goalTipModes: [], redCardTipModes: [0, 2], oddsTypes: [1], homeGoalSound: 4 });
  expect([config.getPushConfigCount(), new ZqConfig().getPushConfigCount()]).toEqual(['7/7', '5/7']);
});

test.each([{ 9999: 'x' }, { 1103: '' }, { 1102: '1,,2' }, { 1102: '1,' }, { 1207: '1.5' }])('refuses %j', stored =>
  expect(() => zq(stored)).toThrow('no whole number'),
);

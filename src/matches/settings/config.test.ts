import { expect, test } from 'vitest';
import { config } from './config';
import { ZqConfig } from './ZqConfig';

const zq = (stored: Record<number, string>) =>
  ZqConfig.fromJson(new Map(Object.entries(stored).map(([id, text]) => [Number(id), text])));

test('writes the settings in the order in which they are kept', () => {
  const Config = config({ oddsTypes: [1207, [0, 2]], kickOffPush: [1003, 1] });
  expect(new Config().toStringJson()).toBe('{"1207":"0,2","1003":"1"}');
});

test('reads stored settings over the defaults', () => {
  const config = zq({ 1102: '', 1105: '0,2', 1207: '1', 1007: '1', 1008: '1', 9999: '5' });
  expect(config).toMatchObject({ goalTipModes: [], redCardTipModes: [0, 2], oddsTypes: [1], homeGoalSound: 4 });
});

test('a new setting whose default is a list comes back as it was kept', () => {
  class Config extends config({ goalSides: [1299, [0]] }) {}
  const kept = new Config();
  kept.goalSides = [0, 1];
  expect(Config.fromJson(new Map(kept.toJson())).goalSides).toEqual([0, 1]);
});

test.each([{ 9999: 'x' }, { 1103: '' }, { 1102: '1,,2' }, { 1102: '1,' }, { 1207: '1.5' }])('refuses %j', stored =>
  expect(() => zq(stored)).toThrow('no whole number'),
);

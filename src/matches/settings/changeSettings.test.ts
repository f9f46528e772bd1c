import { beforeEach, expect, test } from 'vitest';
import { container } from '../../core/Container';
import { alertModes, countOf, flip, flipMode, flipOddsType } from './changeSettings';
import { MatchSettingsService } from './MatchSettingsService';
import { basketballSettings, footballSettings, settingsOf } from './SportSettings';

beforeEach(() => {
  container.put('MatchSettingsService', () => new MatchSettingsService());
});

const { popup, sound, vibration } = alertModes;

test.each([
  [flipMode, [0], popup, []],
  [flipMode, [0, 1, 2], popup, []],
  [flipMode, [], popup, [0]],
  [flipMode, [], vibration, [2, 0]],
  [flipMode, [0, 1], sound, [0]],
  [flipMode, [2, 0], sound, [2, 0, 1]],
  [flipOddsType, [0, 1, 2], 1, [0, 2]],
  [flipOddsType, [2], 0, [0, 2]],
  [flipOddsType, [2], 2, []],
])('%o turns %j by %i into %j', (change, before, tapped, after) => {
  const settings = container.find('MatchSettingsService');
  settings.zqConfig.goalTipModes = before;
  change(1102, tapped);
  expect(settings.zqConfig.goalTipModes).toEqual(after);
});

test('a switch that holds neither 0 nor 1 counts as off', () => {
  const settings = container.find('MatchSettingsService');
  const values = [1, 0, 2].map(value => {
    settings.pushConfig.messagePush = value;
    flip(0);
    return settings.pushConfig.messagePush;
  });
  expect(values).toEqual([0, 1, 1]);
});

test('the notices that are on are counted', () => {
  const counts = () => [countOf(footballSettings.notices), countOf(basketballSettings.notices)];
  expect(counts()).toEqual(['5/7', '2/2']);
  for (const type of [1007, 1008, 2003]) flip(type);
  expect(counts()).toEqual(['7/7', '1/2']);
});

test.each([
  ['/soccer/config', undefined, footballSettings],
  ['/basketball/config', undefined, basketballSettings],
  ['/basket/oddsType', undefined, basketballSettings],
  ['/odds/company', 0, footballSettings],
  ['/odds/company', undefined, footballSettings],
  ['/odds/show', 1, basketballSettings],
  ['/odds/show', 2, basketballSettings],
])('%s with %s', (name, args, sport) => expect(settingsOf({ name, args })).toBe(sport));

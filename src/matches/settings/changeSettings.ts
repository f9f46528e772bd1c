import { container } from '../../core/Container';
import type { SettingRow } from './SportSettings';

/** How an alert reaches the user. */
export const alertModes = { popup: 0, sound: 1, vibration: 2 } as const;

/** The switch for all that the phone may tell. */
export const messagePush = 0;

const service = () => container.find('MatchSettingsService');

export const isOn = (type: number) => service().get(type) === 1;

/** The numbers in a setting that holds a list. */
export const choicesOf = (type: number) => service().get(type) as readonly number[];

/** How many of these are on, such as "5/7". */
export const countOf = (rows: readonly SettingRow[]) =>
  `${rows.filter(({ type }) => isOn(type)).length}/${rows.length}`;

export const flip = (type: number) => service().change(type, isOn(type) ? 0 : 1);

/** Turns a mode of an alert on or off. Sound and vibration come only with the popup. */
export function flipMode(type: number, mode: number) {
  const modes = choicesOf(type);
  const { popup } = alertModes;
  if (modes.includes(mode)) service().change(type, mode === popup ? [] : modes.filter(other => other !== mode));
  else service().change(type, mode === popup || modes.includes(popup) ? [...modes, mode] : [...modes, mode, popup]);
}

/** Adds an odds type to those on show, or takes it away. */
export function flipOddsType(type: number, index: number) {
  const types = choicesOf(type);
  const changed = types.includes(index) ? types.filter(other => other !== index) : [...types, index];
  service().change(
    type,
    changed.toSorted((a, b) => a - b),
  );
}

/** Changes a setting, unless it has that value already. */
export function choose(type: number, value: number) {
  if (service().get(type) !== value) service().change(type, value);
}

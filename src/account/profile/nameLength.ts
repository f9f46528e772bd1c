import { charactersOf } from '../../core/charactersOf';

/** How much of its room a nickname takes: letters, digits and signs count 1, all other characters 2. */
export const nameLength = (name: string) =>
  charactersOf(name).reduce((length, character) => length + (/^\p{ASCII}+$/u.test(character) ? 1 : 2), 0);

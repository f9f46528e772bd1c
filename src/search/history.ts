import { stored, texts } from '../platform/stored';

const store = stored({ searchHistory: texts });

/** The words that the user has searched for, the newest first. */
export const searchHistory = {
  get words() {
    return store.searchHistory?.toReversed() ?? [];
  },

  /** A word that is known keeps its place. */
  add(word: string) {
    const words = store.searchHistory ?? [];
    if (!words.includes(word)) store.searchHistory = [...words, word];
  },

  clear() {
    store.searchHistory = [];
  },
};

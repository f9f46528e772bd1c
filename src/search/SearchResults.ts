import { Failure } from '../core/Failure';
import type { How } from '../core/Load';
import { Loaded } from '../core/Loaded';
import { searchHistory } from './history';
import { tabTitles } from './kinds';
import { SearchApi } from './SearchApi';

/** What is found for one word: a load for each tab, which asks when the tab first shows. */
export class SearchResults {
  readonly tabs = tabTitles.map((_, type) => new Loaded(how => this.#search(type, how), { personal: 'partly' }));

  constructor(readonly word: string) {}

  async #search(type: number, how: How) {
    const groups = await SearchApi.getSearch(type, this.word, how);
    // A refusal is a reply, too. Where none came, the word may never have left the phone.
    if (!(groups instanceof Failure) || groups.code !== null) searchHistory.add(this.word);
    return groups;
  }
}

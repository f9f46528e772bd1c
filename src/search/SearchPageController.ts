import { action, computed, observable, observableRef } from 'mobx';
import { Controller } from '../core/Container';
import { Loaded } from '../core/Loaded';
import type { SearchMatchEntity } from './hits';
import { matchKind } from './kinds';
import { SearchApi } from './SearchApi';
import { SearchResults } from './SearchResults';

/** What the user looks for, and what has been found. */
export class SearchPageController extends Controller {
  /** What stands in the field. */
  @observable accessor text = '';
  @observable accessor currentIndex = 0;
  /** Those of the last word that was searched for; null at the start. */
  @observableRef accessor results: SearchResults | null = null;
  readonly hot = new Loaded(SearchApi.getHot, { personal: 'partly' });

  @computed get hotMatches() {
    const group = this.hot.value?.find(({ type }) => type === matchKind);
    return (group?.hits ?? []) as readonly SearchMatchEntity[];
  }

  @action enter = (text: string) => {
    this.text = text;
  };

  /** Searches in the selected tab, for what stands in the field if no word is given. Blanks alone are none. */
  @action getSearch = (word = this.text) => {
    this.text = word;
    if (!word.trim()) return;
    if (word !== this.results?.word) this.results = new SearchResults(word);
    void this.results.tabs[this.currentIndex]!.reload();
  };

  /** Each tab asks as it comes on screen. What has been typed meanwhile is searched for there. */
  @action show = (index: number) => {
    this.currentIndex = index;
    if (this.text && this.text !== this.results?.word) this.getSearch();
  };

  /** Goes back to the start, but stays with the tab: the next search begins there. */
  @action clear = () => {
    this.text = '';
    this.results = null;
  };

  /** The same for users who leave the results by the arrow: the next search begins in the first tab. */
  @action leaveResults = () => {
    this.clear();
    this.currentIndex = 0;
  };
}

/** What the match tab needs of the list on show, whatever its sport. */
export interface MatchListController {
  /** Loads the list. */
  getMatch(): Promise<void>;
  /** Loads it as if the user had pulled it down. */
  doRefresh(): Promise<void>;
}

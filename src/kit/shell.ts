/** Set at the start: what pages ask of the bottom tabs, which open after the launch page. */
export const shell = {
  /** Shows the tab of a route and hands it the arguments. False if there is none. */
  showTab: (_route: string, _args: unknown): boolean => false,
  /** Hears that the user scrolls the matches. */
  onMatchScroll: () => {},
};

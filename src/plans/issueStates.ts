/** How an issue of a plan form, or one of its stages, stands. */
export const issueStates = { running: 1, hit: 2, missed: 3 } as const;

import type { MatchSport } from '../sports/MatchSport';

/** What the bar over a list offers: 全部, 一级, 竞足 or 竞篮, 情报, 方案. The store knows them by their place. */
export const quickFilters = ['all', 'yiji', 'jingcai', 'qingbao', 'guandian'] as const;
export type QuickFilter = (typeof quickFilters)[number];

/** A quick filter that leaves matches by what they have, such as 情报: any that isn't about leagues or the lottery. */
export type Badge = Exclude<QuickFilter, 'all' | 'yiji' | 'jingcai'>;

export const badgeOf = (quick: QuickFilter): Badge | null =>
  quick === 'all' || quick === 'yiji' || quick === 'jingcai' ? null : quick;

export interface LeagueChoice {
  /** Whether only first-level leagues show, but for those below. */
  oneLevel: boolean;
  hidden: readonly number[];
  shown: readonly number[];
}

/**
 * What the user has chosen in a filter, and nothing that follows from it: leagues that are new in the list obey the
 * choice, too. A change gives another choice.
 */
export interface FilterChoice {
  /** The place of a filter kind of the sport. Each remembers its leagues. */
  kind: number;
  leagues: Readonly<Record<number, LeagueChoice>>;
  badge: Badge | null;
}

const allLeagues: LeagueChoice = { oneLevel: false, hidden: [], shown: [] };

export const everything: FilterChoice = { kind: 0, leagues: {}, badge: null };

export const leaguesOf = ({ kind, leagues }: FilterChoice) => leagues[kind] ?? allLeagues;

/** The same kind with other leagues. */
export const withLeagues = (choice: FilterChoice, leagues: Partial<LeagueChoice>): FilterChoice => ({
  ...choice,
  leagues: { ...choice.leagues, [choice.kind]: { ...allLeagues, ...leagues } },
});

export const withKind = (choice: FilterChoice, kind: number): FilterChoice => ({ ...choice, kind, badge: null });

/** Hides a league, or shows it. */
export function withLeague(choice: FilterChoice, id: number, show: boolean) {
  const { oneLevel, hidden, shown } = leaguesOf(choice);
  const without = (ids: readonly number[]) => ids.filter(other => other !== id);
  return withLeagues(choice, {
    oneLevel,
    hidden: show ? without(hidden) : [...hidden, id],
    shown: show ? [...shown, id] : without(shown),
  });
}

/** For another day: the leagues that the user picked by hand are forgotten, the rest stays. */
export const withoutLeagues = (choice: FilterChoice): FilterChoice => ({
  ...choice,
  leagues: Object.fromEntries(
    Object.entries(choice.leagues).map(([kind, { oneLevel }]) => [kind, { ...allLeagues, oneLevel }]),
  ),
});

/** The choice that a quick filter stands for. */
export function withQuickFilter(choice: FilterChoice, quick: QuickFilter, { lotteryKind }: MatchSport) {
  if (quick === 'jingcai') {
    const lottery = withKind(choice, lotteryKind);
    return withLeagues(lottery, { ...leaguesOf(lottery), oneLevel: false });
  }
  return { ...withLeagues(withKind(choice, 0), { oneLevel: quick === 'yiji' }), badge: badgeOf(quick) };
}

export function quickFilterOf(choice: FilterChoice, { lotteryKind }: MatchSport): QuickFilter {
  if (choice.badge) return choice.badge;
  if (leaguesOf(choice).oneLevel) return 'yiji';
  return choice.kind === lotteryKind ? 'jingcai' : 'all';
}

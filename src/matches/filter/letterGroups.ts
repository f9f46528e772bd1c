import { pinyinInitial } from '../../kit/pinyinInitial';
import type { LeagueEntity } from '../LeagueEntity';

interface LetterGroup {
  /** A capital letter or another character, "★" for the hot leagues, "#" for those without a name. */
  indexTag: string;
  leagues: LeagueEntity[];
}

const nameless = '#';

/** Groups leagues by the letters of their names, those without one last, after the hot leagues. */
export function letterGroups(leagues: readonly LeagueEntity[], hotIds: ReadonlySet<number | null>): LetterGroup[] {
  const groups = new Map<string, LetterGroup>();
  for (const league of leagues) {
    const indexTag = hotIds.has(league.leagueId) ? '★' : pinyinInitial(league.leagueName?.trim() ?? '') || nameless;
    const group = groups.get(indexTag) ?? { indexTag, leagues: [] };
    group.leagues.push(league);
    groups.set(indexTag, group);
  }
  const place = ({ indexTag }: LetterGroup) => ({ '★': 0, '@': 1, [nameless]: 3 })[indexTag] ?? 2;
  return [...groups.values()].sort((a, b) => place(a) - place(b) || (a.indexTag < b.indexTag ? -1 : 1));
}

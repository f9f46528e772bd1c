import { stored, texts } from '../platform/stored';

/** The ids of the matches whose tab of this title has been opened, oldest first. */
export const openedTabs = stored({ 方案: texts, 情报: texts, 大数据: texts });

export function rememberTab(title: keyof typeof openedTabs, matchId: string) {
  const ids = openedTabs[title] ?? [];
  if (!ids.includes(matchId)) openedTabs[title] = [...ids.slice(-100), matchId];
}

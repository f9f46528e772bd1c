import { hotLists } from '../match/matchLists.ts';
import { newsAnnouncements, newsResources } from '../news/newsResources.ts';
import type { Answers } from '../world/Call.ts';
import { ads } from './ads.ts';
import { contacts } from './contacts.ts';
import {
  announcements,
  applyBanners,
  games,
  helpEntries,
  invitations,
  lobbyEntries,
  memberCards,
  modelBanners,
  modelExamples,
  modelPageBanners,
  pageBanners,
  planFormBanners,
} from './entries.ts';
import { offered } from './offers.ts';
import { tips } from './tips.ts';

const switches =
  'expert,expert_record,ai,ai_record,plan_form,viewpoint_odds,match_list_odds,match_detail_odds,secret_odds'.split(',');

interface Resource {
  title: string;
  /** A text, or settings as JSON text. */
  content: string;
  /** Where a tap leads. */
  href: string;
  imgUrl: string;
  needLogin: number;
  /** What kind of entry it is. */
  button: string;
  extInfo: string;
}

const hotLabels = [...hotLists].map(([id, { title }]) => ({ title, content: id }));

/** What the server configures in the app, by key. An entry tells only what its readers look at; other lists are empty. */
const lists = new Map<string, readonly Partial<Resource>[]>([
  ['mode_config', switches.map(button => ({ button, content: '1' }))],
  ['app_launch', [{ title: '开屏广告', content: '3', imgUrl: '/pictures/launch.svg' }]],
  ['app_ads', ads],
  ['app_start', [...games, ...applyBanners]],
  ['app_help', helpEntries],
  ['fxlb', invitations],
  ['app_res_tips', tips],
  ['app_res_contact', contacts],
  ['app_vip', memberCards],
  ['app_lbt', [...pageBanners, ...modelPageBanners]],
  ['app_ai', modelBanners],
  ['app_ai_example', modelExamples],
  ['app_announce', [...announcements, ...newsAnnouncements]],
  ['app_news_caijing', lobbyEntries],
  ['app_jhd', planFormBanners],
  ['match_head_zq', hotLabels],
  ['match_head_lq', hotLabels],
  ...newsResources,
]);

export const resources: Answers = {
  '/resource/app-do/list'(params, call) {
    const key = params.text('id');
    const entries = [...(lists.get(key) ?? []), ...offered(key, call)];
    return entries.map((entry, i) => ({
      id: i + 1,
      sort: i + 1,
      needLogin: 0,
      ...entry,
      // A page of the server's own web site.
      ...(entry.content?.startsWith('/html/') && { content: `http://${call.headers.host}${entry.content}` }),
    }));
  },
};

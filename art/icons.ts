import type { Icon } from './drawIcon.ts';

const ink = '#333333';
const sub = '#666666';
const faint = '#999999';
const brand = '#e0402d';
const blush = '#fbdcd7';

// The colours of tinted pictures don't matter: the app uses only their shape.
const cross = { icon: 'x', box: [3, 3, 18, 18] } satisfies Partial<Icon>;
const clear: Icon = { icon: 'circle-x', size: 16, color: 'white', fill: '#b3b3b3', box: [1, 1, 22, 22] };
const next: Icon = { icon: 'chevron-right', size: 6, color: faint, stroke: 5, box: [7.5, 4.5, 9, 15] };
const tab = (name: string, icon: string): Record<string, Icon> => ({
  [`nav_${name}_select`]: { icon, size: 26, color: brand, fill: blush },
  [`nav_${name}_unselect`]: { icon, size: 26, color: ink },
});
const forward: Icon = { icon: 'chevron-right', size: 16, color: faint };
const question: Icon = { icon: 'circle-question-mark', size: 12, color: faint, stroke: 2.25 };
/** Stands before the title of a card. */
const section = (icon: string): Icon => ({ icon, size: 24, color: brand, fill: blush });
/** Stands alone in a sheet, with room around it. */
const entry = (icon: string, color: string): Icon => ({ icon, size: 50, color, box: [-13, -13, 50, 50], stroke: 0.85 });
const play: Icon = { icon: 'play', size: 24, color: 'white', fill: 'white' };
const pause: Icon = { ...play, icon: 'pause' };
const filter = (icon: string): Icon => ({ icon, size: 16, color: 'white', stroke: 2.25 });

export const icons: Record<string, Icon> = {
  arrow_back: { icon: 'chevron-left', size: 24, box: [3, 3, 18, 18] },
  arrow_right: next,
  icon_arrow_right: next,
  bottomsheet_arrow_right: next,
  arrow_left: { ...next, icon: 'chevron-left' },
  champion_cup: { icon: 'trophy', size: 16, color: '#f0a500', fill: '#ffe3a1' },
  transfer_arrow: { icon: 'arrow-right', size: 13, color: brand, stroke: 3, box: [3, 4, 18, 15.2] },
  arrow_right_36: forward,
  arrow_right_48: forward,
  scroll_announce: { icon: 'megaphone', size: 16, color: brand },
  close: { ...cross, size: 24, color: ink },
  bottomsheet_close: { ...cross, size: 24, color: ink },
  close1: { ...cross, size: 16, color: 'white', stroke: 2 },
  close_icon_circle: { icon: 'circle-x', size: 32, color: 'white', stroke: 1.25 },
  search_close: clear,
  grey_close: clear,

  ...tab('home', 'house'),
  ...tab('match', 'football'),
  ...tab('expert', 'plan'),
  ...tab('data', 'bars'),
  ...tab('my', 'person'),
  drag_bar: { icon: 'menu', size: 20, color: faint },
  nav_refresh: { icon: 'refresh-cw', size: 26, color: brand },

  calendar: { icon: 'calendar-days', size: 22, color: ink },
  match_config: { icon: 'settings', size: 24, color: ink },
  match_filter: { icon: 'funnel', size: 22, color: ink },
  match_focus: { icon: 'star', size: 16, fill: 'black' },
  match_unfocus: { icon: 'star', size: 16 },
  match_select_quanbu: filter('layout-grid'),
  match_select_yiji: filter('trophy'),
  match_select_jingzu: filter('ticket'),
  match_select_qingbao: filter('file-search'),
  match_select_guandian: filter('lightbulb'),

  collection: { icon: 'star', size: 24, color: 'white' },
  collection_red: { icon: 'star', size: 24, color: 'white', fill: 'white' },
  match_play: { icon: 'play', size: 12, color: 'white', fill: 'white' },
  live_play: play,
  live_pause: pause,
  live_refresh: { icon: 'rotate-cw', size: 24, color: 'white' },
  fullscreen_icon: { icon: 'maximize', size: 24, color: 'white' },
  video_play: play,
  video_pause: pause,
  video_replay: { icon: 'rotate-ccw', size: 24, color: 'white' },
  video_rotate: { icon: 'rotate-cw-square', size: 24, color: 'white' },
  video_error: { icon: 'circle-alert', size: 40, color: 'white' },

  match_lineup_first: section('shirt'),
  match_lineup_backup: section('armchair'),
  match_lineup_suspend: section('cross'),
  match_data_zedivede: section('swords'),
  match_data_recent: section('calendar-check'),
  match_data_future: section('calendar-days'),
  match_data_point: section('podium'),
  match_info_secret: section('hat-glasses'),
  match_info_worldwide: section('globe'),
  match_info_analysis: section('scan-search'),
  match_info_strength: section('biceps-flexed'),
  match_info_suspend: section('cross'),
  match_info_important: section('megaphone'),
  match_info_favor: section('message-square-heart'),
  match_stat_best: section('medal'),
  match_stat_tech: section('table-properties'),
  match_stat_map: section('trend'),
  match_stat_bars: section('bars'),

  match_info_star: { icon: 'star', size: 22, fill: 'black' },
  match_info_star_border: { icon: 'star', size: 22, color: '#c8c8c8' },
  star_red: { icon: 'star', size: 16, color: brand, fill: brand },
  star_border: { icon: 'star', size: 16, color: faint },
  down_arrow: { icon: 'chevron-down', size: 8, color: sub, stroke: 5, box: [4, 7.5, 16, 12] },
  up_arrow_red: { icon: 'arrow-up', size: 8, color: '#f13333', stroke: 4, box: [4, 3, 16, 18] },
  down_arrow_green: { icon: 'arrow-down', size: 8, color: '#29a878', stroke: 4, box: [4, 3, 16, 18] },
  icon_shangbing: { icon: 'cross', size: 12, color: brand, fill: brand },
  icon_jinsai: { icon: 'ban', size: 12, color: brand, stroke: 2.5 },

  search: { icon: 'search', size: 16, color: faint, stroke: 2 },
  my_msg: { icon: 'bell', size: 24, color: ink },
  my_channel: { icon: 'layout-grid', size: 20, color: ink },
  add_small: { icon: 'circle-plus', size: 14, color: brand, fill: 'white', stroke: 2.25 },
  close_small: { icon: 'circle-x', size: 14, color: faint, fill: 'white', stroke: 2.25 },
  channel_add: { icon: 'circle-plus', size: 18, color: brand, fill: 'white', stroke: 2 },
  channel_remove: { icon: 'circle-x', size: 18, color: faint, fill: 'white', stroke: 2 },
  rank_focus: { icon: 'arrow-down-up', size: 20, color: faint },
  edit_check: { icon: 'check', size: 20, color: brand, stroke: 2.25 },
  star: { icon: 'sparkles', size: 20, color: brand, fill: blush },
  fire: { icon: 'flame', size: 16, color: 'white', fill: brand, stroke: 1.5 },
  icon_match_playing: { icon: 'audio-lines', size: 10, color: brand, stroke: 3 },
  live_hot: { icon: 'flame', size: 12, color: brand, fill: blush, stroke: 2 },
  news_vs: { icon: 'vs', size: 16, color: brand },

  news_detail_more: { icon: 'ellipsis', size: 24, color: ink, stroke: 2.5 },
  news_collect_big: entry('star', ink),
  news_collect_big1: { ...entry('star', brand), fill: brand },
  news_collect: { icon: 'star', size: 20, color: sub, stroke: 1.5 },
  news_collect1: { icon: 'star', size: 20, color: brand, fill: blush, stroke: 1.5 },
  news_float: entry('picture-in-picture-2', ink),
  news_float_cancel: entry('picture-in-picture', brand),
  news_delete: entry('trash-2', ink),

  float_icon: { icon: 'picture-in-picture-2', size: 24 },
  news_float_icon: { icon: 'newspaper', size: 28, color: ink, stroke: 1.5 },
  home_video_play: { icon: 'play-disc', size: 50, color: 'white', fill: '#0006', stroke: 1.25, box: [1, 1, 22, 22] },
  news_share: { icon: 'share-2', size: 20, color: sub, stroke: 1.5 },
  comment: { icon: 'message-circle', size: 20, color: sub, stroke: 1.5 },
  zan: { icon: 'thumbs-up', size: 20, color: sub, stroke: 1.5 },
  zan_red: { icon: 'thumbs-up', size: 20, color: brand, fill: blush, stroke: 1.5 },
  zan_big: { icon: 'thumbs-up', size: 28, color: brand, stroke: 1.5 },
  zan_big1: { icon: 'thumbs-up', size: 28, color: 'white', stroke: 1.5 },
  post_close: { ...cross, size: 10, color: faint, stroke: 2.25 },
  float_article: { icon: 'file-text', size: 20, color: faint },

  icon_wenhao: question,
  question_mark: question,
  question_mark_border: question,
  copy: { icon: 'copy', size: 12, color: faint, stroke: 2 },
  arrow_up: { icon: 'chevron-up', size: 16, color: faint, stroke: 2 },
  arrow_down: { icon: 'chevron-down', size: 16, color: faint, stroke: 2 },
  msg_clear_all: { icon: 'brush-cleaning', size: 20, color: sub },
  my_bill: { icon: 'clipboard-list', size: 24, color: ink },
  my_focus: { icon: 'heart', size: 24, color: ink },
  my_collect: { icon: 'star', size: 24, color: ink },
  expert_apply_status0: { icon: 'clock-4', size: 52, color: 'white' },
  expert_apply_status1: { icon: 'circle-check', size: 52, color: 'white' },
  expert_apply_status2: { icon: 'circle-x', size: 52, color: 'white' },
  my_share: { icon: 'gift', size: 24, color: ink },
  my_expert_apply: { icon: 'badge-check', size: 24, color: ink },
  my_contact: { icon: 'headset', size: 24, color: ink },
  my_push: { icon: 'bell', size: 24, color: ink },
  my_setting: { icon: 'settings', size: 24, color: ink },
  my_question: { icon: 'circle-question-mark', size: 24, color: ink },
  my_copy: { icon: 'copy', size: 19, color: ink },
  vip_icon: { icon: 'crown', size: 24, color: '#ffcfa1', fill: '#ffcfa133' },
  recharge_icon: { icon: 'wallet', size: 24, color: brand, fill: blush },
  ai_lock: { icon: 'lock', size: 16, color: brand, fill: blush, stroke: 2 },
  user_tag_icon: { icon: 'badge-check', size: 16, color: brand, fill: blush },
  report_plan: { icon: 'message-square-warning', size: 15, color: faint, stroke: 2 },
  verified: { icon: 'check', size: 36, color: 'white', stroke: 2 },
  pick_hit: { icon: 'check', size: 8, color: 'white', stroke: 5, box: [1, 1, 22, 22] },
  planinfo_alert: { icon: 'circle-alert', size: 15, color: brand, stroke: 2 },
  panel_info: { icon: 'info', size: 20, color: sub },
  panel_error: { icon: 'bug', size: 20, color: sub },
  trashcan: { icon: 'trash-2', size: 20, color: sub },
};

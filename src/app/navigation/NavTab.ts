import { when } from 'mobx';
import { container } from '../../core/Container';
import { AppConfig } from '../../resources/AppConfig';
import { FeatureSwitches } from '../../resources/FeatureSwitches';
import { tabPages } from './tabPages';

/** A bottom tab. */
export interface NavTab {
  name: string;
  /** Its home route. */
  route: string;
  /** The base name of its icons. */
  icon: string;
  /** The key that the server calls it by. */
  key: string;
  /** Reloads what it shows, when it is tapped again. */
  refresh?: () => void;
  /** Takes the arguments of a jump to the tab. */
  onJump?: (args: unknown) => void;
  /** The route of what it shows at the moment, where that is not its home route. */
  currentRoute?: () => string | undefined;
}

const home = () => container.tryFind('HomeNewsController');
const data = () => container.tryFind('DataTabController');
const experts = () => container.tryFind('ExpertTabController');

/** Opens a part of a tab by its number, as soon as the page has loaded. */
const openPart = (tab: () => { toIndex: (index: unknown) => void } | undefined) => (index: unknown) =>
  void when(() => tab() !== undefined).then(() => tab()!.toIndex(index));

const table: readonly NavTab[] = [
  {
    name: '首页',
    route: '/home',
    icon: 'nav_home',
    key: 'shouye',
    refresh: () => void home()?.doRefresh(),
    // Neither the page nor its classes may have loaded yet.
    onJump: key => void when(() => home()?.classes.phase === 'ready').then(() => home()!.toIndex(key)),
  },
  {
    name: '赛事',
    route: '/match',
    icon: 'nav_match',
    key: 'bisai',
    refresh: () => void container.find('NavigationController').doMatchLoading(),
  },
  {
    name: '方案',
    route: '/expert',
    icon: 'nav_expert',
    key: 'caijing',
    refresh: () => void experts()?.doRefresh(),
    onJump: openPart(experts),
    currentRoute: () => experts()?.currentRoute,
  },
  {
    name: '数据',
    route: '/data',
    icon: 'nav_data',
    key: 'shuju',
    refresh: () => void data()?.doRefresh(),
    onJump: openPart(data),
  },
  {
    name: '我的',
    route: '/my',
    icon: 'nav_my',
    key: 'wode',
    refresh: () => void container.tryFind('MyTabController')?.doRefresh(),
  },
];

/** The tabs that have a page and that the server doesn't hide from this channel. */
export function shownTabs() {
  return table.filter(
    ({ route }, i) =>
      tabPages[route] && AppConfig.current.showsTab(i) && (route !== '/expert' || FeatureSwitches.expert),
  );
}

/** The names of their pictures, chosen and not. */
export const iconsOf = (tabs: readonly NavTab[]) =>
  tabs.flatMap(({ icon }) => [`${icon}_select.png`, `${icon}_unselect.png`]);

/** The tab that the server wants first; the first one when it names none on show. */
export function initialIndex(tabs: readonly NavTab[]) {
  const key = container.find('AppResourceService').initialNavigation?.href;
  return Math.max(
    0,
    tabs.findIndex(tab => tab.key === key),
  );
}

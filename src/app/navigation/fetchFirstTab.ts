import { fetchView } from '../../core/fetchView';
import { imagePath } from '../../kit/imagePath';
import { resourcesIn } from '../../resources/resourceList';
import { iconsOf, initialIndex, shownTabs } from './NavTab';
import { navigationTheme } from './navigationTheme';
import { tabPages } from './tabPages';

/** Fetches the tab that the shell opens on, and the icons of its bar, while the launch page is still on screen. */
export async function fetchFirstTab() {
  const tabs = shownTabs();
  const { icons } = navigationTheme(resourcesIn('navigation_theme'), tabs.length);
  const own = iconsOf(tabs).map(imagePath);
  for (const picture of icons.length ? icons.flatMap(Object.values<string>) : own) new Image().src = picture;
  await fetchView(tabPages[tabs[initialIndex(tabs)]!.route]!);
}

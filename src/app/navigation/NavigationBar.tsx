/*
 * Renders one button for each shown tab and passes taps to the shell, whose observable index
 * decides which tab looks selected. Each picture comes from the server's theme when that is
 * complete, else from the app's own images. Until the first tap on the bar, a still picture may
 * stand in for the selected icon; afterwards the regular icon shows.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { container } from '../../core/Container';
import { imagePath } from '../../kit/imagePath';
import type { NavigationController } from './NavigationController';
import type { NavTab } from './NavTab';
import { navigationTheme } from './navigationTheme';

/** The bar of the bottom tabs, whose icons and ground the server may set. */
export const NavigationBar = observer(({ shell }: { shell: NavigationController }) => {
  const [tapped, setTapped] = useState(false);
  // The theme is asked for as many icons as there are tabs on show, so hiding a tab also lowers
  // the number needed for a complete set.
  const theme = navigationTheme(container.find('AppResourceService').navigationTheme ?? [], shell.tabs.length);
  return (
    <nav
      className="relative z-1 flex bg-white bg-cover pb-[env(safe-area-inset-bottom)] shadow-[0_-2px_12px_#0f499f0c]"
      style={theme.background ? { backgroundImage: `url(${JSON.stringify(theme.background)})` } : undefined}
    >
      {shell.tabs.map((tab, i) => {
        const selected = i === shell.currentIndex;
        return (
          <button
            key={tab.route}
            type="button"
            aria-current={selected ? 'page' : undefined}
            className={`flex h-52 flex-1 flex-col items-center justify-center gap-2 text-10 ${selected ? 'text-brand' : 'text-ink'}`}
            onClick={({ currentTarget }) => {
              setTapped(true);
              // Here selected still means the state before this tap. A tap on the current tab
              // leaves the icon's address as it is, so the animation has to be restarted by hand;
              // another tab gets its new address by rendering.
              if (selected) replay(currentTarget.querySelector('img')!);
              shell.onTapIndex(i);
            }}
          >
            <TabIcon
              shell={shell}
              tab={tab}
              selected={selected}
              icons={theme.icons[i]}
              still={tapped ? undefined : theme.still(i)}
              size={theme.size}
            />
            {tab.name}
          </button>
        );
      })}
    </nav>
  );
});

/** Starts an animated picture anew, which setting its address does, even to the same one. */
function replay(picture: HTMLImageElement) {
  picture.setAttribute('src', picture.getAttribute('src')!);
}

interface TabIconProps {
  shell: NavigationController;
  tab: NavTab;
  selected: boolean;
  icons: { selected: string; unselected: string } | undefined;
  /** Takes the place of the selected icon. */
  still: string | null | undefined;
  size: { width: number; height: number };
}

/** The match tab's icon becomes an invitation to refresh once its list has been scrolled. */
const TabIcon = observer(({ shell, tab, selected, icons, still, size }: TabIconProps) => {
  // Server icons rule out the invitation, as they include no refresh picture. Without them, a
  // scrolled match list turns nav_match_select.png into nav_refresh.png.
  const refreshes = selected && tab.route === '/match' && shell.matchScrolled && !icons;
  const own = imagePath(refreshes ? 'nav_refresh.png' : `${tab.icon}_${selected ? 'select' : 'unselect'}.png`);
  return (
    <img
      src={(selected && still) || (icons ? icons[selected ? 'selected' : 'unselected'] : own)}
      alt=""
      style={size}
      className={`object-contain ${refreshes && shell.matchLoading ? 'animate-spin' : ''}`}
    />
  );
});

import { observer } from 'mobx-react-lite';
import type { NavigationController } from '../../controller/navigation/NavigationController';
import type { NavTab } from '../../controller/navigation/NavTab';
import { container } from '../../core/Container';
import { Utils } from '../../utils/Utils';
import { navigationTheme } from './navigationTheme';

/** The bar of the bottom tabs, whose icons and ground the server may set. */
export const NavigationBar = observer(({ shell }: { shell: NavigationController }) => {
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
            onClick={() => shell.onTapIndex(i)}
          >
            <TabIcon shell={shell} tab={tab} selected={selected} icons={theme.icons[i]} size={theme.size} />
            {tab.name}
          </button>
        );
      })}
    </nav>
  );
});

interface TabIconProps {
  shell: NavigationController;
  tab: NavTab;
  selected: boolean;
  icons: { selected: string; unselected: string } | undefined;
  size: { width: number; height: number };
}

/** The match tab's icon becomes an invitation to refresh once its list has been scrolled. */
const TabIcon = observer(({ shell, tab, selected, icons, size }: TabIconProps) => {
  const refreshes = selected && tab.route === '/match' && shell.matchScrolled && !icons;
  const own = Utils.getImgPath(refreshes ? 'nav_refresh.png' : `${tab.icon}_${selected ? 'select' : 'unselect'}.png`);
  return (
    <img
      src={icons ? icons[selected ? 'selected' : 'unselected'] : own}
      alt=""
      style={size}
      className={`object-contain ${refreshes && shell.matchLoading ? 'animate-spin' : ''}`}
    />
  );
});

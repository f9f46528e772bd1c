/*
 * Lays out the expert lobby: a header with banners, experts and icons, then a tab bar and one
 * LobbyPlans for each tab, all inside NestedTabs. The controller made here holds the state, and
 * the view passes it tab changes, the menu's choice and the scroll position. Folding the header
 * and going to the start of a list are done by the view itself, through the handle of NestedTabs.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { container } from '../../core/Container';
import { usePage } from '../../core/PageStackView';
import { AssetImage } from '../../kit/AssetImage';
import { Card } from '../../kit/Card';
import { useLoad } from '../../kit/list/useLoad';
import { usePagesAhead } from '../../kit/list/usePagesAhead';
import { ShimmerBox } from '../../kit/state/ShimmerBox';
import { NestedTabs, type NestedTabsHandle } from '../../kit/tabs/NestedTabs';
import { TabBar } from '../../kit/tabs/TabBar';
import { useTabs } from '../../kit/tabs/useTabs';
import { onEvent } from '../../platform/analytics';
import { BannerCarousel } from '../../resources/banner/BannerCarousel';
import { IconEntryRow } from '../../resources/IconEntryRow';
import { resourceList } from '../../resources/resourceList';
import { useResources } from '../../resources/useResources';
import { ExpertLobbyController, lobbyResources, menuTab } from './ExpertLobbyController';
import { HotExpertsCard } from './HotExpertsCard';
import { LobbyPlans } from './LobbyPlans';
import { PlanMenu } from './PlanMenu';
import type { PlanMenuChoice } from './PlanMenuChoice';

/** The plans of all experts. Above them stand banners, the best experts and what else belongs to plans. */
export const ExpertLobbyView = observer(() => {
  const { signal } = usePage();
  // The initialiser makes and registers the controller once for each mounted view.
  const [lobby] = useState(() => container.put('ExpertLobbyController', () => new ExpertLobbyController(), { signal }));
  const { tabs, tabIndex, labels, showMenu } = lobby;
  const nested = useRef<NestedTabsHandle>(null);
  const pager = useTabs(tabIndex, lobby.show);
  useLoad(lobby.menu);
  usePagesAhead('/user/page', '/expert/viewpoint');

  // What says that a tab is empty, and what helps, would stand below the screen. It is shown once.
  const { phase, rows } = lobby.current.plans;
  // Stays null until the open tab has loaded and turned out to have no rows. The menu's tab is
  // excepted, so a filter that finds nothing does not fold the header from here.
  const emptyTab = phase === 'ready' && !rows.length && tabIndex !== menuTab ? tabIndex : null;
  const shownEmpty = useRef<number>(null);
  // Runs when emptyTab changes: moving from a tab with rows to an empty tab 3 folds the header
  // away. The test is against null because 0 is a tab too, and a check for truth would miss it.
  useEffect(() => {
    if (emptyTab !== null && emptyTab !== shownEmpty.current) nested.current!.foldAway();
    shownEmpty.current = emptyTab;
  }, [emptyTab]);

  // The menu reacts only to a tap on its tab while that tab is already open; coming from another
  // tab, the first tap just switches. The header is folded away when the menu closes as well as
  // when it opens.
  function tapTab(index: number) {
    onEvent('cjgdqhl', { cjgdqhl: String(index) });
    if (index === menuTab && tabIndex === menuTab) {
      nested.current!.foldAway();
      lobby.toggleMenu();
    }
    lobby.show(index);
  }
  // The menu closes at once, before the plans arrive. After the await the tab is read from the
  // lobby and not from the render, since the user may have moved on, and the handle may be null if
  // the view has gone.
  async function filter(choice: PlanMenuChoice) {
    lobby.toggleMenu(false);
    await lobby.menuChoice.choose(choice);
    if (lobby.tabIndex === menuTab) nested.current?.showStart();
  }

  // In the tab bar, onIndex follows the spread of pager, so tapTab wins over a handler from there.
  // Search types serve as keys because they differ from tab to tab, while the index i is what the
  // ads are found by.
  return (
    <div className="relative flex h-full flex-col bg-linear-to-b from-white to-240 to-ground">
      <NestedTabs
        ref={nested}
        header={<LobbyHeader lobby={lobby} />}
        tabs={
          <TabBar
            labels={labels.map((label, i) =>
              i === menuTab ? <MenuLabel key={label} label={label} open={showMenu} /> : label,
            )}
            {...pager}
            onIndex={tapTab}
            layout="scroll"
            indicator={null}
            className="h-40 bg-ground px-8 text-16"
            tabClass="px-10"
          />
        }
        {...pager}
        onFold={(_, scrollTop) => lobby.scrolled(scrollTop)}
      >
        {tabs.map((tab, i) => (
          <LobbyPlans key={tab.searchType} tab={tab} index={i} />
        ))}
      </NestedTabs>
      <PlanMenu lobby={lobby} onChoice={choice => void filter(choice)} />
    </div>
  );
});

/**
 * The label can be the name of a league, so it is cut when too long. The arrow stands outside the
 * cut span and stays visible.
 */
const MenuLabel = ({ label, open }: { label: string; open: boolean }) => (
  <span className="flex items-center gap-2">
    <span className="max-w-100 truncate">{label}</span>
    <AssetImage name={open ? 'arrow_up.png' : 'arrow_down.png'} width={12} />
  </span>
);

/**
 * An observer of its own, because it reads carouselPlaying: scrolling past the limit renders this
 * header again and not the whole lobby.
 */
const LobbyHeader = observer(({ lobby }: { lobby: ExpertLobbyController }) => {
  const banners = useResources(lobbyResources, 'lbt');
  const entries = useResources(lobbyResources, 'menu_item');
  // Placeholders stand in only during this phase. Afterwards, banners or entries that are empty
  // take no room.
  const isWaiting = resourceList(lobbyResources).phase === 'loading';
  return (
    <div className="pb-4">
      {isWaiting && <ShimmerBox className="mx-8 mt-8 aspect-343/120 rounded-8" />}
      {banners.length > 0 && (
        <div className="pt-8">
          <BannerCarousel
            carousels={banners}
            aspectRatio={359 / 120}
            margin={8}
            radius={8}
            eventId="sycj_lbt"
            autoPlay={lobby.carouselPlaying}
          />
        </div>
      )}
      <HotExpertsCard />
      {isWaiting && <ShimmerBox className="mx-8 mt-8 h-95 rounded-8" />}
      {entries.length > 0 && (
        <Card className="mx-8 mt-8 py-12">
          <IconEntryRow items={entries} eventId="sycj_jgq" />
        </Card>
      )}
    </div>
  );
});

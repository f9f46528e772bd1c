/*
 * Shows the tabs of plan forms below a banner, with a button that narrows the current tab to one
 * stage. The controller holds the index and the tabs, and each tab holds its own list, chosen
 * stage and refresh handle; this view only reads them and passes taps on. The banners are a
 * separate resource, which a pull on a list reloads along with the forms.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { LoginFirst } from '../../account/LoginFirst';
import { container } from '../../core/Container';
import { usePage } from '../../core/PageStackView';
import { AssetImage } from '../../kit/AssetImage';
import { RefreshList } from '../../kit/list/RefreshList';
import { useVisits } from '../../kit/list/useVisits';
import { EmptyView } from '../../kit/state/EmptyView';
import { LoadingExpertList } from '../../kit/state/LoadingExpertList';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { ShimmerBox } from '../../kit/state/ShimmerBox';
import { NestedTabs } from '../../kit/tabs/NestedTabs';
import { TabBar } from '../../kit/tabs/TabBar';
import { useTabs } from '../../kit/tabs/useTabs';
import { onEvent } from '../../platform/analytics';
import { BannerCarousel } from '../../resources/banner/BannerCarousel';
import { resourceList } from '../../resources/resourceList';
import { useResources } from '../../resources/useResources';
import { PlanFormCell } from './PlanFormCell';
import { PlanFormController, type PlanFormTab } from './PlanFormController';

/** The server's list with their banners. */
const planFormResources = 'app_jhd';

/** The plan forms of all experts, under a banner that folds away. */
export default observer(function PlanFormView() {
  const { signal } = usePage();
  // Put into the container under its name, so that code outside this view can find it and refresh
  // the current list. The state keeps one instance over redraws, and the page's signal is handed
  // over with it.
  const [forms] = useState(() => container.put('PlanFormController', () => new PlanFormController(), { signal }));
  const tabs = useTabs(forms.index, forms.changeTab);
  const banners = useResources(planFormResources, 'lbt');

  // Follows the current tab only: after a change of index the redraw passes in another list.
  useVisits(forms.current.forms);

  return (
    <div className="flex h-full flex-col bg-ground">
      <NestedTabs
        header={
          <>
            {resourceList(planFormResources).phase === 'loading' && (
              <div className="pt-8">
                <ShimmerBox className="mx-8 aspect-343/120 rounded-8" />
              </div>
            )}
            {banners.length > 0 && (
              <div className="pt-8">
                <BannerCarousel carousels={banners} aspectRatio={359 / 120} margin={8} radius={8} eventId="jhd_lbt" />
              </div>
            )}
          </>
        }
        tabs={
          <div className="flex h-40 items-center border-line border-b-[0.5px] bg-white pr-16">
            <TabBar
              className="h-40 min-w-0 flex-1 text-16"
              labels={forms.tabs.map(({ title }) => title)}
              {...tabs}
              onIndex={index => {
                // Reported here and not in changeTab, which the controller also gives to useTabs.
                // This handler has to stay after the spread, since the later of two equal props
                // wins.
                onEvent('jhdqhl', { jhdqhl: String(index) });
                forms.changeTab(index);
              }}
            />
            <button
              type="button"
              className="touch-40 flex h-20 items-center gap-2 rounded-full border-[0.5px] border-hollow px-8 text-12"
              onClick={() => void forms.current.pickStage()}
            >
              {forms.current.stageLabel}
              <AssetImage name="down_arrow.png" width={6} />
            </button>
          </div>
        }
        {...tabs}
      >
        {forms.tabs.map(tab => (
          <FormList key={tab.title} tab={tab} />
        ))}
      </NestedTabs>
    </div>
  );
});

/**
 * One tab's list. For a personal tab the loader answers a user who isn't logged in with an empty
 * list and asks no server, so the empty view is where the login is offered.
 */
const FormList = observer(({ tab }: { tab: PlanFormTab }) => {
  // Taking shown out here, in the observer itself, makes a newly chosen stage redraw the list.
  const { forms, handle, personal, shown } = tab;
  // Both reloads start at once and both are awaited, but only the forms' result is returned to the
  // list.
  const reload = async () => (await Promise.all([forms.reload(), resourceList(planFormResources).reload()]))[0];
  const empty = personal ? (
    <LoginFirst text="登录后才能关注比赛">
      <EmptyView fill />
    </LoginFirst>
  ) : (
    <EmptyView fill />
  );
  // The rows come from shown, not from the loaded value, which would ignore the stage. The filter
  // can't empty a list that has forms, because a stage without any falls back to 0, meaning all.
  // The keys need each expert to appear once in a list.
  return (
    <RefreshList onRefresh={reload} handle={handle}>
      <LoadingWidget load={forms} loadingView={<LoadingExpertList />} emptyView={empty}>
        {() => (
          <div className="pb-8">
            {shown.map(form => (
              <PlanFormCell key={form.expertId} form={form} />
            ))}
          </div>
        )}
      </LoadingWidget>
    </RefreshList>
  );
});

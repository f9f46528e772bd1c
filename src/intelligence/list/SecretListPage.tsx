import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { PagedList } from '../../core/PagedList';
import type { CellProps } from '../../kit/list/GroupedList';
import { PagedRows } from '../../kit/list/PagedRows';
import { useVisits } from '../../kit/list/useVisits';
import { PageFrame } from '../../kit/PageFrame';
import { TabBar } from '../../kit/tabs/TabBar';
import { useTabs } from '../../kit/tabs/useTabs';
import { onEvent } from '../../platform/analytics';
import { FadingAppBarScaffold } from '../../resources/scaffold/FadingAppBarScaffold';
import { useResources } from '../../resources/useResources';
import { IntelligenceApi } from '../IntelligenceApi';
import { SecretInfoCell } from '../SecretInfoCell';
import type { SecretInfoEntity } from '../SecretInfoEntity';
import { LoadingReports } from './LoadingReports';
import { loadSecretAccess } from './loadSecretAccess';
import { SecretPriceBar } from './SecretPriceBar';

/** The place of a tab is the kind of reports that it asks for. */
const titles = ['全部', '未完结', '已完结'];

const loadReports = (type: number) =>
  new PagedList((page, how) => IntelligenceApi.getSecretList(type, page, how), { personal: true });

/** All overseas reports, and the way to read them. */
export default observer(function SecretListPage() {
  const [lists] = useState(() => titles.map((_, type) => loadReports(type)));
  const [access] = useState(loadSecretAccess);
  const tabs = useTabs();
  const hasBanner = useResources('app_lbt', 'secret').length > 0;
  const { total } = lists[tabs.index]!;

  const choose = (index: number) => {
    onEvent('jmnc', { jmnc: index });
    tabs.onIndex(index);
  };
  return (
    <PageFrame title="海外情报" className="bg-linear-to-b from-white to-60% to-ground">
      <div className="relative min-h-0 flex-1">
        <FadingAppBarScaffold
          bannerKey="secret"
          needAppBar={false}
          needScroll
          cornerFade
          fadeColor="var(--color-ground)"
          backColor="transparent"
          bannerHeight={hasBanner ? 'calc(var(--page-width) * 164 / 359)' : 12}
          bodyTopWidget={
            <div className="flex items-center justify-between bg-white pr-16">
              <TabBar
                labels={titles}
                {...tabs}
                onIndex={choose}
                layout="scroll"
                className="h-40 text-14"
                tabClass="px-12"
              />
              {total !== null && <p className="shrink-0 text-12 text-sub">共计{total}条</p>}
            </div>
          }
          {...tabs}
        >
          {lists.map((list, type) => (
            <Reports
              key={titles[type]}
              list={list}
              onRefresh={async () => (await Promise.all([list.reload(), access.reload()])).every(Boolean)}
            />
          ))}
        </FadingAppBarScaffold>
        <SecretPriceBar access={access} />
      </div>
    </PageFrame>
  );
});

interface Props {
  list: ReturnType<typeof loadReports>;
  onRefresh: () => Promise<unknown>;
}

function Reports({ list, onRefresh }: Props) {
  // What was locked may have been bought meanwhile.
  useVisits(list);
  return (
    <PagedRows
      list={list}
      cell={Report}
      loadingView={<LoadingReports />}
      onRefresh={onRefresh}
      rowHeight={220}
      bodyClass="pb-[calc(80px+env(safe-area-inset-bottom))]"
    />
  );
}

const Report = ({ row }: CellProps<SecretInfoEntity>) => <SecretInfoCell entity={row} className="mx-8 mt-8" />;

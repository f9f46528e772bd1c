import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { usePage } from '../../core/PageStackView';
import { IndexedList } from '../../kit/list/IndexedList';
import { PageFrame } from '../../kit/PageFrame';
import { RoundedButton } from '../../kit/RoundedButton';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { Pager } from '../../kit/tabs/Pager';
import { TabBar } from '../../kit/tabs/TabBar';
import { useTabs } from '../../kit/tabs/useTabs';
import { onEvent } from '../../platform/analytics';
import type { MatchListController } from '../list/MatchListController';
import { matchTab } from '../list/MatchTabController';
import { LeagueChips } from './LeagueChips';
import type { LeagueFilterController } from './LeagueFilterController';

/** Lets the user choose the leagues of a match list, whose tag it is opened with. */
export default observer(function LeagueFilterPage({ args }: { args: string | null }) {
  const { name } = usePage();
  const [list] = useState(() => matchTab().findTab(name, args).list);
  const { filter } = list;
  const tabs = useTabs(filter.draft.kind, kind => filter.onSelectFilterType(kind));
  return (
    <PageFrame title="赛事筛选" className="bg-white" footer={<BottomBar filter={filter} />}>
      <TabBar
        className="h-44 text-15"
        selectedClass="font-medium text-brand"
        labels={filter.sport.filterKinds.map(({ label }) => label)}
        {...tabs}
      />
      <div className="border-line border-t-[0.5px]" />
      <Pager {...tabs}>
        {filter.sport.filterKinds.map(({ label }, index) =>
          index ? <KindView key={label} list={list} kind={index} /> : <AllView key={label} list={list} />,
        )}
      </Pager>
    </PageFrame>
  );
});

/** All leagues by their letters. */
const AllView = observer(({ list: { filter, matches } }: { list: MatchListController }) => {
  const groups = filter.allLeagueGroups;
  return (
    <LoadingWidget load={matches} data={groups.length}>
      {() => (
        <IndexedList
          groups={groups}
          renderGroup={({ indexTag, leagues }) => (
            <div className="pr-32 pb-12 pl-12">
              <h2 className="py-8 text-13 text-sub">{indexTag === '★' ? '热门赛事' : indexTag}</h2>
              <LeagueChips leagues={leagues} onTap={league => filter.onTapLeague(league)} />
            </div>
          )}
        />
      )}
    </LoadingWidget>
  );
});

/** The leagues of another kind. */
const KindView = observer(({ list: { filter, matches }, kind }: { list: MatchListController; kind: number }) => {
  const leagues = filter.getLeague(kind);
  return (
    <LoadingWidget load={matches} data={leagues.length}>
      {() => (
        <div className="h-full overflow-y-auto p-12">
          <LeagueChips leagues={leagues} onTap={league => filter.onTapLeague(league)} />
        </div>
      )}
    </LoadingWidget>
  );
});

const BottomBar = observer(({ filter }: { filter: LeagueFilterController }) => {
  const page = usePage();
  const { id, first } = filter.sport.filterEvent;
  const commands = [
    ['一级', () => filter.onSelectOneLevel()],
    ['全选', () => filter.onSelectAll()],
    ['反选', () => filter.onSelectReverse()],
  ] as const;
  const confirm = () => {
    onEvent('sxy_qd');
    filter.onConfirm();
    page.close();
  };
  return (
    <div className="flex items-center gap-8 px-12 py-10">
      {commands.map(([label, run], i) => (
        <RoundedButton
          key={label}
          className="h-32 min-w-42 basis-52 bg-[#f2f2f2] text-13 text-sub"
          onTap={() => {
            onEvent(id, { [id]: String(first + i) });
            run();
          }}
        >
          {label}
        </RoundedButton>
      ))}
      <p className="min-w-max flex-1 text-13 text-sub">
        隐藏<span className="text-brand">{filter.hideMatchCount}</span>场
      </p>
      <RoundedButton className="h-36 min-w-56 basis-84 bg-brand text-15 text-white" onTap={confirm}>
        确定
      </RoundedButton>
    </div>
  );
});

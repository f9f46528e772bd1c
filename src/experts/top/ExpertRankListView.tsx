import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { pages } from '../../core/pages';
import { AssetImage } from '../../kit/AssetImage';
import { CheckMark } from '../../kit/CheckMark';
import { GroupedList } from '../../kit/list/GroupedList';
import { RefreshList } from '../../kit/list/RefreshList';
import { useVisits } from '../../kit/list/useVisits';
import { RoundedButton } from '../../kit/RoundedButton';
import { SideMenu } from '../../kit/SideMenu';
import { EmptyView } from '../../kit/state/EmptyView';
import { LoadingExpertList } from '../../kit/state/LoadingExpertList';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import type { ExpertRankListController } from './ExpertRankListController';
import { Podium } from './Podium';
import { RankCell } from './RankCell';

interface Props {
  list: ExpertRankListController;
}

interface ListProps extends Props {
  /** Stands over the end of the list. */
  floating?: ReactNode;
}

/** A ranking of experts, and what it can be limited to. */
export const ExpertRankListView = observer(({ list, floating }: ListProps) => (
  <RefreshList onRefresh={list.handle.load} handle={list.handle} above={<Conditions list={list} />} floating={floating}>
    {list.leagues ? (
      <div className="flex grow bg-white">
        <div className="relative z-1 w-80 bg-[#f5f7fa]">
          <div className="sticky top-40 flex max-h-[calc(100dvh-176px)]">
            <SideMenu
              titles={list.leagues.all.map(({ name }) => name ?? '')}
              selectedIndex={list.leagues.index}
              onTap={list.leagues.choose}
            />
          </div>
        </div>
        <div className="-ml-8 flex min-w-0 flex-1 flex-col">
          <Rows list={list} />
        </div>
      </div>
    ) : (
      <div className="flex grow flex-col bg-white">
        <Rows list={list} />
      </div>
    )}
  </RefreshList>
));

const Conditions = observer(({ list: { conditions, onTapCondition, onlySale, onTapFilter } }: Props) => (
  <div className="sticky top-0 z-2 flex h-40 shrink-0 items-center gap-8 bg-white px-16">
    {conditions.all.map(({ id, name }, i) => (
      <RoundedButton
        key={id}
        pressed={i === conditions.index}
        className="h-24 min-w-56 bg-[#f7f7f7] px-8 text-14 text-sub aria-pressed:bg-brand aria-pressed:text-white"
        onTap={() => onTapCondition(i)}
      >
        {name}
      </RoundedButton>
    ))}
    <button
      type="button"
      aria-pressed={onlySale}
      className="touch-40 ml-auto flex shrink-0 items-center gap-2 text-14 text-sub"
      onClick={onTapFilter}
    >
      <CheckMark on={onlySale} size={14} />
      只看在售
    </button>
  </div>
));

const Rows = observer(({ list }: Props) => {
  const { allRows, leagues, rows, type, sport } = list;
  const openAll = () => void pages.push('/expert/all', { args: sport.index });

  // The user may have followed somebody.
  useVisits(allRows);

  return (
    <LoadingWidget
      load={allRows}
      data={rows.length}
      loadingView={<LoadingExpertList />}
      emptyView={<EmptyView text={type.empty} buttonText="查看全部专家" onTap={openAll} fill />}
    >
      {() => (
        <>
          {!leagues && <Podium rows={rows.slice(0, 3)} />}
          <GroupedList
            sections={[{ key: 'rows', rows: leagues ? rows : rows.slice(3) }]}
            cell={RankCell}
            rowHeight={60}
          />
          <button
            type="button"
            className="mb-60 flex items-center gap-2 self-center px-16 py-19 text-14 text-sub"
            onClick={openAll}
          >
            查看全部专家
            <AssetImage name="arrow_right_36.png" width={16} />
          </button>
        </>
      )}
    </LoadingWidget>
  );
});

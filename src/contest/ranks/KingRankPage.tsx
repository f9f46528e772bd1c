import { observer } from 'mobx-react-lite';
import { LoginFirst } from '../../account/LoginFirst';
import { useController, usePage } from '../../core/PageStackView';
import { RefreshList } from '../../kit/list/RefreshList';
import { useLoad } from '../../kit/list/useLoad';
import { useVisits } from '../../kit/list/useVisits';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { TabBar } from '../../kit/tabs/TabBar';
import { useTabs } from '../../kit/tabs/useTabs';
import { RulesButton } from '../../resources/RulesButton';
import { FadingAppBarScaffold } from '../../resources/scaffold/FadingAppBarScaffold';
import { KingRankController } from './KingRankController';
import { KingRankList } from './KingRankList';

/** A rank of the contest: who has won how many tickets in a day, a week or a month. */
export default observer(function KingRankPage({ args: type }: { args: number | null }) {
  const { params } = usePage();
  const rank = useController(() => new KingRankController(type, params.index));
  const { kind, list, periods } = rank;
  const tabs = useTabs(rank.index, rank.show);
  useLoad(list);
  useVisits(list);

  return (
    <FadingAppBarScaffold
      // The period that the rank opens on is there at once, not slid to.
      key={String(periods.length > 0)}
      bannerKey={`king_rank_${kind.word}`}
      title={kind.title}
      titleFade
      needScroll
      cornerFade
      bodyTopInside
      aboveWidget={
        <div className="relative h-full">
          <RulesButton
            label="活动规则"
            title="活动规则"
            tipKey={`king_${kind.word}_tip`}
            className="absolute right-0 bottom-9"
          />
        </div>
      }
      bodyTopWidget={
        <div className="pt-16 pb-8">
          <div className="flex items-center justify-between gap-8 px-16">
            <h2 className="font-medium text-16">{kind.title}</h2>
            <span className="text-12 text-sub">球票结算时间：{kind.settled}</span>
          </div>
          {periods.length > 0 && (
            <TabBar
              layout="scroll"
              labels={periods.map(({ label }) => label)}
              {...tabs}
              className="mt-12 h-40 gap-8 px-16 text-14"
              tabClass="relative z-1 px-17"
              selectedClass="text-white"
              unselectedClass="text-sub"
              indicator={<i className="absolute inset-0 rounded-8 bg-brand" />}
            />
          )}
        </div>
      }
      {...tabs}
    >
      {periods.length ? (
        periods.map(({ time, rows }) => <KingRankList key={time} rows={rows} />)
      ) : (
        <RefreshList onRefresh={list.reload} bodyClass="bg-white">
          <LoginFirst>
            <LoadingWidget load={list} />
          </LoginFirst>
        </RefreshList>
      )}
    </FadingAppBarScaffold>
  );
});

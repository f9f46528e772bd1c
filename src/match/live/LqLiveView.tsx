import { observer } from 'mobx-react-lite';
import { useController } from '../../core/PageStackView';
import { Card } from '../../kit/Card';
import { GroupedList } from '../../kit/list/GroupedList';
import { RefreshList } from '../../kit/list/RefreshList';
import { useReload } from '../../kit/list/useReload';
import { EmptyView } from '../../kit/state/EmptyView';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { PillTabBar } from '../../kit/tabs/PillTabBar';
import { AdBanner } from '../../resources/banner/AdBanner';
import { canChange } from '../detail/canChange';
import { useMatch } from '../detail/MatchDetailController';
import { LqLiveController } from './LqLiveController';
import { LqTextLine } from './LqTextLine';

/** The tab 赛况 of a basketball match: what happened in each period. */
export default observer(function LqLiveView() {
  const match = useMatch();
  const live = useController(() => new LqLiveController(match.id));
  const { detail, periods, periodIndex, lines } = live;
  useReload(30, detail, () => canChange(match, detail));
  return (
    <RefreshList onRefresh={() => match.refresh(live.reload)} onLoad={live.hasMore ? live.loadMore : undefined}>
      <AdBanner pageKey="match_lq_赛况" className="mx-8 mt-8" eventId="ggw_bsxq_zb" />
      <LoadingWidget load={detail} data={periods.length} emptyView="暂无直播数据">
        {() => (
          <Card className="m-8 pt-16 pb-10">
            <PillTabBar
              labels={periods.map(({ name }) => name ?? '')}
              index={periodIndex}
              onIndex={index => live.show(index)}
            />
            <div className="pt-12">
              {lines.length ? (
                <GroupedList
                  key={periodIndex}
                  sections={[{ key: 'lines', rows: lines }]}
                  cell={LqTextLine}
                  rowHeight={74}
                />
              ) : (
                <EmptyView height={250} />
              )}
            </div>
          </Card>
        )}
      </LoadingWidget>
      {!live.hasMore && <div className="h-42 shrink-0" />}
    </RefreshList>
  );
});

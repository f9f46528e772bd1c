/*
 * Shows a match's odds in one table per play type, with a selector on top. The controller holds a
 * list for each type and the index of the one shown, and the lists stand in the order of
 * sport.plays, so one index serves both. A tap on a company opens its history page with the same
 * index.
 */
import { observer } from 'mobx-react-lite';
import { useController } from '../../core/PageStackView';
import { pages } from '../../core/pages';
import { RefreshList } from '../../kit/list/RefreshList';
import { useLoad } from '../../kit/list/useLoad';
import { useVisits } from '../../kit/list/useVisits';
import { EmptyView } from '../../kit/state/EmptyView';
import { FailedView } from '../../kit/state/FailedView';
import { LateSpinner } from '../../kit/state/LateSpinner';
import { SegmentedSelector } from '../../kit/tabs/SegmentedSelector';
import { onEvent } from '../../platform/analytics';
import { AdBanner } from '../../resources/banner/AdBanner';
import { useMatch } from '../detail/MatchDetailController';
import type { MatchOddsEntity } from './MatchOddsEntity';
import { OddsCard } from './OddsCard';
import { OddsController } from './OddsController';
import type { OddsSport } from './OddsSport';

/** The tab 指数 of a match: what all companies ask, by play type. */
export const OddsTab = observer(({ sport }: { sport: OddsSport }) => {
  const match = useMatch();
  const odds = useController(() => new OddsController(sport, match.id));
  // All lists are handed over, not just the one on show.
  useLoad(...odds.oddsLists);
  // The history of a company, from which the user may come back, tells its odds of now.
  useVisits(...odds.oddsLists);
  const { typeIndex } = odds;
  const list = odds.oddsLists[typeIndex]!;
  const play = sport.plays[typeIndex]!;
  const isWaiting = list.phase === 'loading';
  // Until a first value is there, football shows the bare heads and basketball no table. An empty
  // list hides the table in both. A failed phase is checked before this, so it wins whatever value
  // is left.
  const hasTable = list.value ? list.value.length > 0 : sport.showsHeads;

  // Only a tap on the name is reported. The selector reports its index under the same event id, at
  // most 3 with football's four types, so 4 stays distinct.
  function openHistory({ companyId }: MatchOddsEntity, onName: boolean) {
    if (onName) onEvent(sport.eventId, { [sport.eventId]: 4 });
    // The history's title names the teams in this order. The cast relies on sport.sides having
    // exactly two entries.
    const [first, last] = match.sport.sides.map(side => match.teams[side].name) as [string, string];
    // The args must keep the order of OddsDetailArgs, which the history page takes apart by place.
    void pages.push(sport.historyRoute, { args: [companyId, match.id, typeIndex], params: { first, last } });
  }
  return (
    <RefreshList
      onRefresh={odds.reload}
      above={
        <SegmentedSelector
          items={sport.plays.map(({ name }) => name)}
          index={typeIndex}
          onChanged={index => {
            onEvent(sport.eventId, { [sport.eventId]: index });
            odds.show(index);
          }}
          className="sticky top-0 z-2 h-40 shrink-0 justify-around bg-white"
        />
      }
    >
      <AdBanner pageKey={`${sport.adKey}${typeIndex}`} className="mx-8 mt-8" eventId="ggw_bsxq_zs" />
      {list.phase === 'failed' ? (
        <FailedView onRetry={list.reload} />
      ) : hasTable ? (
        <OddsCard sport={sport} play={play} companies={list.value ?? []} onTap={openHistory} />
      ) : (
        !isWaiting && <EmptyView text={`暂无${play.name}数据`} height={360} />
      )}
      {isWaiting && <LateSpinner />}
    </RefreshList>
  );
});

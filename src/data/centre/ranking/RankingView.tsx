import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { AssetImage } from '../../../kit/AssetImage';
import { ChoiceButton } from '../../../kit/ChoiceButton';
import { GroupedList } from '../../../kit/list/GroupedList';
import { RefreshList } from '../../../kit/list/RefreshList';
import { WheelPicker } from '../../../kit/sheet/WheelPicker';
import { LateSpinner } from '../../../kit/state/LateSpinner';
import { LoadingWidget } from '../../../kit/state/LoadingWidget';
import { SegmentedSelector } from '../../../kit/tabs/SegmentedSelector';
import { RankCell } from './RankCell';
import type { RankingController } from './RankingController';

interface Props {
  ranking: RankingController;
}

/** A world ranking of clubs or nations, under what it can be limited to. */
export const RankingView = observer(({ ranking }: Props) => (
  <div className="flex h-full flex-col bg-white">
    {ranking.kind.regions.length > 0 && <Limits ranking={ranking} />}
    <Headings ranking={ranking} />
    <div className="min-h-0 flex-1">
      <RefreshList onRefresh={ranking.ranking.reload} handle={ranking.handle}>
        <Rows ranking={ranking} />
      </RefreshList>
    </div>
  </div>
));

const Limits = observer(({ ranking: { kind, limits, limit } }: Props) => (
  <div className="flex h-40 shrink-0 items-center gap-8 border-line border-b-[0.5px] pl-12">
    <ChoiceButton
      title="选择类型"
      items={kind.genders}
      index={limits.gender}
      onIndex={gender => limit({ gender })}
      className="h-24 w-57 shrink-0 border-transparent bg-[#f7f7f7]"
    />
    <SegmentedSelector
      items={kind.regions}
      index={limits.region}
      onChanged={region => limit({ region })}
      flexible
      // The end fades, so that nobody misses what follows.
      className="h-full min-w-0 flex-1 justify-between pr-24 [mask-image:linear-gradient(to_left,transparent,black_24px)]"
    />
  </div>
));

const Headings = observer(({ ranking }: Props) => {
  const { kind, months, monthIndex, limit } = ranking;
  // Of "2024-06" the month alone.
  const month = months[monthIndex]?.replace(/\d*-/g, '');

  async function chooseMonth() {
    const chosen = await WheelPicker.show(months, monthIndex, '选择月份');
    if (chosen !== undefined) limit({ month: chosen });
  }
  return (
    <div className="flex h-38 shrink-0 items-center text-13 text-sub">
      <span className="flex-1 pl-16">{kind.heading}</span>
      <span className="w-54 text-center">排名变化</span>
      {month ? (
        <button type="button" className="flex h-full w-90 items-center justify-center gap-2" onClick={chooseMonth}>
          {month}月积分
          <AssetImage name="down_arrow.png" width={8} height={6} />
        </button>
      ) : (
        <span className="w-90 text-center">积分</span>
      )}
    </div>
  );
});

const Rows = observer(({ ranking: { ranking, sport, kind, isWaiting } }: Props) => {
  const { value } = ranking;
  const rows = useMemo(() => {
    if (!value) return [];
    // There the users' own nation comes first.
    const hasOwn = kind.regions.length > 0 && value.limits.region < 2;
    return value.rows.map((rank, i) => ({ id: rank.teamVtlId, rank, sport, isOwn: hasOwn && i === 0 }));
  }, [value, sport, kind]);
  return (
    <LoadingWidget load={ranking} data={isWaiting ? 1 : value?.months.length && rows.length}>
      {() =>
        isWaiting ? <LateSpinner /> : <GroupedList sections={[{ key: 'rows', rows }]} cell={RankCell} rowHeight={50} />
      }
    </LoadingWidget>
  );
});

import { observer } from 'mobx-react-lite';
import { formatedString } from '../../core/DateFormatUtils';
import { AssetImage } from '../../kit/AssetImage';
import { WheelPicker } from '../../kit/sheet/WheelPicker';
import { DateTabBar } from '../../kit/tabs/DateTabBar';
import { Pager } from '../../kit/tabs/Pager';
import { useTabs } from '../../kit/tabs/useTabs';
import { onEvent } from '../../platform/analytics';
import { ListFloor } from './ListFloor';
import type { ListTab } from './ListTab';
import { MatchList } from './MatchList';

/** A tab with a match list for each of seven days. */
export const DayTabView = observer(({ tab }: { tab: ListTab }) => {
  const days = tab.days!;
  const { dates, index } = days;
  const choose = (chosen: number) => days.choose(dates[chosen]!);
  const tabs = useTabs(index, choose);

  async function openDatePicker() {
    onEvent('bspd_rql_sx');
    const texts = dates.map(date => formatedString(date, 'M月d日       E'));
    const chosen = await WheelPicker.show(texts, index, '比赛日期');
    if (chosen !== undefined) choose(chosen);
  }

  return (
    <div className="relative flex h-full flex-col">
      <div className="flex h-53 items-center bg-white">
        <DateTabBar
          className="h-46 min-w-0 flex-1 text-12"
          dates={dates}
          {...tabs}
          onIndex={chosen => {
            onEvent('bspd_rql_rl');
            choose(chosen);
          }}
        />
        <div className="h-24 w-px bg-line" />
        <button type="button" aria-label="选择日期" className="p-10" onClick={openDatePicker}>
          <AssetImage name="calendar.png" width={22} height={22} />
        </button>
      </div>
      <Pager {...tabs}>
        {dates.map(date => (
          <DayList key={date.getTime()} tab={tab} date={date} />
        ))}
      </Pager>
      <ListFloor list={tab.list} />
    </div>
  );
});

const DayList = ({ tab, date }: { tab: ListTab; date: Date }) => <MatchList list={tab.listOf(date)} />;

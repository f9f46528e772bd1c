import { observer } from 'mobx-react-lite';
import { Pager } from '../../kit/tabs/Pager';
import { SegmentedSelector } from '../../kit/tabs/SegmentedSelector';
import { onEvent } from '../../platform/analytics';
import { LeagueContext } from './LeagueContext';
import type { LeagueDataController } from './LeagueDataController';
import { LeagueTabView } from './LeagueTabView';
import { SeasonButton } from './SeasonButton';

/** A league among others, with what its page shows in tabs. A swipe is left to whoever leads from league to league. */
export const LeagueDataView = observer(({ league }: { league: LeagueDataController }) => {
  const { tabs, index } = league;
  function choose(i: number) {
    onEvent('sjpd_lx', { sjpd_lx: i + 1 });
    league.show(i);
  }
  return (
    <div className="flex h-full flex-col bg-white">
      <div className="flex h-40 shrink-0 items-center border-line border-b-[0.5px] pr-12 pl-4">
        <SegmentedSelector
          items={tabs}
          index={index}
          onChanged={choose}
          itemClass="h-24 min-w-0 max-w-56 flex-1 text-14"
          selectedClass="bg-brand text-white"
          className="min-w-0 flex-1 justify-around gap-4 pr-8"
        />
        <SeasonButton league={league} onSeason={index => league.chooseSeason(index)} />
      </div>
      <LeagueContext value={league}>
        <Pager index={index} onIndex={index => league.show(index)} swipeable={false}>
          {tabs.map(title => (
            <LeagueTabView key={title} title={title} />
          ))}
        </Pager>
      </LeagueContext>
    </div>
  );
});

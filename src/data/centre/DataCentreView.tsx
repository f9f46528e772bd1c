import { observer } from 'mobx-react-lite';
import { oneAtATime } from '../../core/oneAtATime';
import { AssetImage } from '../../kit/AssetImage';
import { useLoad } from '../../kit/list/useLoad';
import { usePagesAhead } from '../../kit/list/usePagesAhead';
import { OverLists } from '../../kit/tabs/OverLists';
import { Pager } from '../../kit/tabs/Pager';
import { TabBar } from '../../kit/tabs/TabBar';
import { useTabs } from '../../kit/tabs/useTabs';
import { onEvent } from '../../platform/analytics';
import { loadScript } from '../../platform/loadScript';
import { SportCapsule } from '../../sport/SportCapsule';
import { LeagueDataView } from '../league/LeagueDataView';
import type { DataCentreController } from './DataCentreController';
import { DataFocusView } from './focus/DataFocusView';
import { DataHotView } from './hot/DataHotView';
import { RankingView } from './ranking/RankingView';
import type { SportCentre } from './SportCentre';

/** The data centre: the leagues and rankings of a sport in tabs, under a bar that chooses the sport. */
export const DataCentreView = observer(({ centre }: { centre: DataCentreController }) => {
  const { sports, headIndex, showSport } = centre;
  useLoad(...sports.map(({ channels }) => channels));
  return (
    <div className="relative flex h-full flex-col bg-white [--end-room:80px]">
      <Pager index={headIndex} onIndex={showSport}>
        {sports.map(sport => (
          <SportView key={sport.kind.sport.key} centre={sport} />
        ))}
      </Pager>
      <OverLists className="h-80">
        <SportCapsule index={headIndex} onIndex={showSport} />
      </OverLists>
    </div>
  );
});

const openChannels = oneAtATime(async (centre: SportCentre) => {
  onEvent('sjpd_gdpd');
  const { chooseLeagues } = await loadScript(() => import('./channels/chooseLeagues'));
  await chooseLeagues(centre);
});

const SportView = observer(({ centre }: { centre: SportCentre }) => {
  const { kind, titles, hot, rankings, leagues } = centre;
  const tabs = useTabs(centre.index, centre.select);
  usePagesAhead('/league/detail', kind.sport.teamRoute);
  return (
    <div className="flex h-full flex-col">
      <div className="flex h-40 shrink-0 border-line border-b-[0.5px]">
        <TabBar labels={titles} {...tabs} layout="scroll" className="h-40 min-w-0 flex-1 text-16" tabClass="px-13" />
        <button
          type="button"
          aria-label="我的频道"
          className="grid w-46 shrink-0 place-items-center shadow-[-4px_0_6px_#0f499f0f]"
          onClick={() => void openChannels(centre)}
        >
          <AssetImage name="my_channel.png" width={20} />
        </button>
      </div>
      <Pager {...tabs}>
        <DataFocusView key="focus" sport={kind.sport} />
        <DataHotView key="hot" hot={hot} />
        {rankings.map(ranking => (
          <RankingView key={ranking.kind.title} ranking={ranking} />
        ))}
        {leagues.map(channel => (
          <LeagueDataView key={channel.leagueId} league={centre.league(channel)} />
        ))}
      </Pager>
    </div>
  );
});

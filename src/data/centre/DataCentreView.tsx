import { observer } from 'mobx-react-lite';
import { oneAtATime } from '../../core/oneAtATime';
import { ChannelBar } from '../../kit/channels/ChannelBar';
import { useLoad } from '../../kit/list/useLoad';
import { usePagesAhead } from '../../kit/list/usePagesAhead';
import { OverLists } from '../../kit/tabs/OverLists';
import { Pager } from '../../kit/tabs/Pager';
import { useTabs } from '../../kit/tabs/useTabs';
import { onEvent } from '../../platform/analytics';
import { SportCapsule } from '../../sport/SportCapsule';
import { LeagueDataView } from '../league/LeagueDataView';
import { chooseLeagues } from './channels/chooseLeagues';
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
  await chooseLeagues(centre);
});

const SportView = observer(({ centre }: { centre: SportCentre }) => {
  const { kind, titles, hot, rankings, leagues } = centre;
  const tabs = useTabs(centre.index, centre.select);
  usePagesAhead('/league/detail', kind.sport.teamRoute);
  return (
    <div className="flex h-full flex-col">
      <ChannelBar labels={titles} {...tabs} tabClass="px-13" name="我的频道" onOpen={() => void openChannels(centre)} />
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

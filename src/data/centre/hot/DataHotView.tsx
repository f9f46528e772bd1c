import { observer } from 'mobx-react-lite';
import { RefreshList } from '../../../kit/list/RefreshList';
import { openLeague } from '../../../sport/openMatch';
import { LeagueBrowser } from '../leagues/LeagueBrowser';
import { LeagueLabel } from '../leagues/LeagueLabel';
import type { DataHotController } from './DataHotController';
import { NearLeagues } from './NearLeagues';

/** The tab 热门: what is on today and where the user has been, above all leagues of the sport. */
export const DataHotView = observer(({ hot }: { hot: DataHotController }) => (
  <RefreshList onRefresh={hot.reload} handle={hot.handle}>
    <NearLeagues hot={hot} />
    <LeagueBrowser browser={hot.browser}>
      {({ leagueId, leagueLogo, leagueName }) => (
        <button type="button" className="size-full" onClick={() => openLeague(hot.sport.id, leagueId)}>
          <LeagueLabel logo={leagueLogo} name={leagueName} />
        </button>
      )}
    </LeagueBrowser>
  </RefreshList>
));

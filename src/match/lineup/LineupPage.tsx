import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useShared } from '../../core/PageStackView';
import { RefreshList } from '../../kit/list/RefreshList';
import { useLoad } from '../../kit/list/useLoad';
import { useReload } from '../../kit/list/useReload';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { AdBanner } from '../../resources/banner/AdBanner';
import { useMatch } from '../detail/MatchDetailController';
import type { MatchInfoEntity } from '../detail/MatchInfoEntity';
import { MissingPlayer } from '../parts/MissingPlayer';
import { PlayerPhoto } from '../parts/PlayerPhoto';
import { SidesCard } from '../parts/SidesCard';
import { sideColors } from '../parts/sideColors';
import { BenchPlayer } from './BenchPlayer';
import { ZqLineupController } from './ZqLineupController';
import type { ZqLineupEntity } from './ZqLineupEntity';

interface Props {
  /** The lineup that decides whether missing players are shown. */
  missingIn: (lineup: ZqLineupController) => ZqLineupEntity | null;
  /** What stands above the bench. */
  children?: (lineup: ZqLineupController) => ReactNode;
}

/** The bench and the missing players of both sides, under what a tab adds to them. */
export const LineupPage = observer(({ missingIn, children }: Props) => {
  const match = useMatch<MatchInfoEntity>();
  const lineup = useShared(ZqLineupController, () => new ZqLineupController(match));
  useLoad(lineup.lineups, lineup.events);
  useReload(40, lineup.lineups, () => lineup.isOpen);
  useReload(40, lineup.events, () => lineup.isOpen);
  const { data } = lineup;
  const missing = missingIn(lineup);
  const current = lineup.lineups.value?.[1];
  const hasBench = !!data?.homeBackup?.length || !!data?.guestBackup?.length;
  const hasMissing = !!missing?.homeSuspend?.length || !!missing?.guestSuspend?.length;
  return (
    <RefreshList onRefresh={lineup.reload}>
      <AdBanner pageKey="match_zq_阵容" className="mx-8 mt-8" eventId="ggw_bsxq_zr" />
      {children?.(lineup) ?? (
        <LoadingWidget load={lineup.lineups} data={!hasBench && !hasMissing}>
          {() => null}
        </LoadingWidget>
      )}
      {data && hasBench && (
        <SidesCard icon="match_lineup_backup.png" title="替补席">
          {side =>
            data[`${side}Backup`]?.map(player => (
              <BenchPlayer key={player.playerId} player={player} lineup={data} side={side} />
            ))
          }
        </SidesCard>
      )}
      {hasMissing && (
        <SidesCard icon="match_lineup_suspend.png" title="伤病及禁赛球员">
          {side =>
            (current?.[`${side}Suspend`] ?? []).map(player => (
              <MissingPlayer
                key={player.playerId}
                picture={<PlayerPhoto src={player.photo} number={player.number} color={sideColors[side].main} />}
                name={player.nameChs}
                cause={player.cause}
                position={player.position}
                reason={player.reason}
              />
            ))
          }
        </SidesCard>
      )}
      <div className="h-60 shrink-0" />
    </RefreshList>
  );
});

import { observer } from 'mobx-react-lite';
import { useFound } from '../../core/PageStackView';
import { ToastUtils } from '../../core/ToastUtils';
import { hasValue } from '../../core/text';
import { ZqMatchEventIcon } from '../../matches/ZqMatchEventIcons';
import type { Side } from '../detail/DetailSport';
import { PlayerPhoto } from '../parts/PlayerPhoto';
import { sideColors } from '../parts/sideColors';
import { openPlayerCard } from './openPlayerCard';
import { ZqLineupController } from './ZqLineupController';
import type { ZqLineupEntity, ZqLineupPlayerEntity } from './ZqLineupEntity';

interface Props {
  player: ZqLineupPlayerEntity;
  lineup: ZqLineupEntity;
  side: Side;
}

/** A substitute, and what he did if he came on. */
export const BenchPlayer = observer(({ player, lineup, side }: Props) => {
  const marks = useFound(ZqLineupController).marks.get(player.playerId ?? '');
  const { positionName, rating } = player;

  function open() {
    if (marks) openPlayerCard(lineup, player, side);
    else ToastUtils.showDismiss('该球员本场未上场，暂无技术统计');
  }
  return (
    <button type="button" className="flex h-48 w-full items-center gap-8 text-left" onClick={open}>
      <PlayerPhoto src={player.playerLogo} number={player.number} color={sideColors[side].main} />
      <span className="min-w-0 flex-1">
        <span className="block truncate">{player.name}</span>
        {(hasValue(rating) || hasValue(positionName)) && (
          <span className="flex items-center gap-4 text-11 text-sub">
            {positionName}
            {hasValue(rating) && (
              <span
                className="rounded-full px-5 text-10 text-white leading-14"
                style={{ background: sideColors[side].rating }}
              >
                {rating}
              </span>
            )}
          </span>
        )}
      </span>
      {marks && (
        <span className="flex flex-col items-end gap-4 text-11 text-sub">
          {marks.change !== undefined && (
            <span className="flex items-center gap-2">
              <ZqMatchEventIcon type={marks.change} size={12} />
              {marks.minute && `${marks.minute}'`}
            </span>
          )}
          <span className="flex gap-2">
            {[marks.card, marks.goal, marks.corner].map(
              type => type !== undefined && <ZqMatchEventIcon key={type} type={type} size={12} />,
            )}
          </span>
        </span>
      )}
    </button>
  );
});

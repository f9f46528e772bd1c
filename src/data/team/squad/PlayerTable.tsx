/*
 * Draws the players as a table that is wider than the screen may be, with a first column that
 * sticks to the left. Header, cells and total width all come from one list of columns, so a new
 * figure needs just an entry there. The names have a white background because the figures pass
 * beneath them. Being a memo, it redraws when it is given another list, not when its parent does.
 */
import { memo } from 'react';
import { decimal } from '../../../core/text';
import { positionName } from '../../../sport/positionName';
import { PlayerLine } from '../../parts/PlayerLine';
import type { LqTeamPlayerEntity } from './LqTeamPlayerEntity';

/**
 * Null alone becomes a dash; a 0 is a real average and is written as a number.
 */
const write = (figure: number | null) => (figure === null ? '-' : decimal(figure));

/**
 * The titles are also React keys and must differ from each other. The widths add up to 5 × 40 + 3
 * × 52 = 356, and with 141 for the names the table is 497 pixels wide. The percentages come as
 * texts and are shown as they are.
 */
const columns: readonly (readonly [title: string, width: number, write: (player: LqTeamPlayerEntity) => string])[] = [
  ['得分', 40, player => write(player.points)],
  ['篮板', 40, player => write(player.rebounds)],
  ['助攻', 40, player => write(player.assists)],
  ['抢断', 40, player => write(player.steals)],
  ['盖帽', 40, player => write(player.blocks)],
  ['投篮%', 52, player => player.fieldGoalsAccuracy ?? '-'],
  ['三分%', 52, player => player.threePointsAccuracy ?? '-'],
  ['罚球%', 52, player => player.freeThrowsAccuracy ?? '-'],
];

/** The names stay while the figures scroll sideways. */
export const PlayerTable = memo(({ players }: { players: readonly LqTeamPlayerEntity[] }) => (
  <div
    // biome-ignore lint/a11y/noNoninteractiveTabindex: from a keyboard it scrolls only with the focus in it
    tabIndex={0}
    className="hide-bar -mr-16 mt-10 overflow-x-auto overscroll-x-contain pr-16 [mask-image:linear-gradient(to_left,transparent,black_12px)]"
  >
    <table
      className="table-fixed text-center text-13"
      style={{ width: 141 + columns.reduce((sum, [, width]) => sum + width, 0) }}
    >
      <thead>
        <tr className="text-12 text-sub *:py-6 *:font-normal">
          <th className="sticky left-0 z-1 w-141 bg-white text-left">球员</th>
          {columns.map(([title, width]) => (
            <th key={title} style={{ width }}>
              {title}
            </th>
          ))}
        </tr>
      </thead>
      <tbody>
        {players.map((player, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the server may send no id
          <tr key={i}>
            <th className="sticky left-0 z-1 bg-white py-9 text-left font-normal">
              <PlayerLine
                photo={player.logo}
                fallback="lq_placeholder.png"
                name={player.nameZhShort}
                detail={`${player.shirtNumber === null ? '' : `${player.shirtNumber}号 `}${positionName(player.position)}`}
              />
            </th>
            {columns.map(([title, , write]) => (
              <td key={title}>{write(player)}</td>
            ))}
          </tr>
        ))}
      </tbody>
    </table>
  </div>
));

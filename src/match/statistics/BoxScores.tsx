import { observer } from 'mobx-react-lite';
import { memo } from 'react';
import { useFound } from '../../core/PageStackView';
import { AssetImage } from '../../kit/AssetImage';
import { Card } from '../../kit/Card';
import { SideScroller } from '../../kit/SideScroller';
import { useMatch } from '../detail/MatchDetailController';
import { SectionTitle } from '../parts/SectionTitle';
import { SideLabel } from '../parts/SideLabel';
import { boxColumns } from './boxColumns';
import { LqLineupController } from './LqLineupController';
import type { LqPlayerTechnicEntity } from './LqPlayerTechnicEntity';
import { Shirt } from './Shirt';

/** What every player of both sides has done. */
export const BoxScores = observer(() => {
  const { players } = useFound(LqLineupController);
  const { sides } = useMatch().sport;
  if (!sides.some(side => players[side].value?.length)) return null;
  return (
    <Card className="mx-8 mt-8">
      <div className="px-12">
        <SectionTitle icon="match_stat_tech.png" title="技术统计" />
      </div>
      {sides.map(side => (
        <div key={side}>
          <SideLabel
            side={side}
            logoClass="size-20"
            className="h-40 px-12 font-medium"
            fallback="basket_team_logo.png"
          />
          <BoxScore players={players[side].value ?? []} />
        </div>
      ))}
      <p className="flex h-50 items-center justify-center gap-4 text-12 text-sub">
        <AssetImage name="lq_shirt.png" width={16} height={16} />
        首发
        <AssetImage name="lq_placeholder.png" width={16} height={16} className="ml-16" />
        在场
      </p>
    </Card>
  );
});

const rule = 'border-line border-b-[0.5px]';

/** The names stay while the figures scroll sideways. */
const BoxScore = memo(({ players }: { players: readonly LqPlayerTechnicEntity[] }) => (
  // Its height is known, so it need not be laid out before it comes into sight.
  <div className="flex text-12 [content-visibility:auto]" style={{ containIntrinsicHeight: players.length * 36 + 30 }}>
    <div className="w-137 shrink-0 pl-12">
      <p className={`h-30 text-sub leading-30 ${rule}`}>球员</p>
      {players.map((player, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the server may send no id
        <p key={i} className={`flex h-36 items-center gap-4 ${rule}`}>
          <Shirt number={player.shirtNumber} isGrey={!player.isStarter} size={16} className="text-9" />
          <span className="w-84 truncate">{player.playerName}</span>
          {player.isOnCourt && <AssetImage name="lq_placeholder.png" width={16} height={16} alt="在场" />}
        </p>
      ))}
    </div>
    <SideScroller className="min-w-0 flex-1">
      <table
        className="table-fixed border-separate border-spacing-0 text-center"
        style={{ width: boxColumns.length * 40 }}
      >
        <thead>
          <tr className="h-30 text-sub">
            {boxColumns.map(([title]) => (
              <th key={title} className={`font-normal ${rule}`}>
                {title}
              </th>
            ))}
          </tr>
        </thead>
        <tbody>
          {players.map((player, i) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the server may send no id
            <tr key={i} className="h-36">
              {boxColumns.map(([title, write]) => (
                <td key={title} className={rule}>
                  {write(player)}
                </td>
              ))}
            </tr>
          ))}
        </tbody>
      </table>
    </SideScroller>
  </div>
));

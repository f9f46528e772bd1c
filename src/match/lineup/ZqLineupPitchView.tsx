import { observer } from 'mobx-react-lite';
import { useFound } from '../../core/PageStackView';
import { AssetImage } from '../../kit/AssetImage';
import type { Side } from '../detail/DetailSport';
import { SideLabel } from '../parts/SideLabel';
import { ageAndWorth } from './ageAndWorth';
import { openPlayerCard } from './openPlayerCard';
import { PitchPlayer } from './PitchPlayer';
import { pitchRows } from './pitchRows';
import { ZqLineupController } from './ZqLineupController';
import type { ZqLineupEntity } from './ZqLineupEntity';

interface Props {
  lineup: ZqLineupEntity;
  side: Side;
}

/** Both starting lists on one pitch: the home goalkeeper at the top, that of the guests at the bottom. */
export const ZqLineupPitchView = ({ lineup }: { lineup: ZqLineupEntity }) => (
  <div className="overflow-hidden rounded-8 text-10 leading-14">
    <TeamBar lineup={lineup} side="home" />
    <div className="relative flex aspect-[686/1330] flex-col font-light text-sub">
      <AssetImage name="zq_field.png" className="absolute inset-0 size-full max-w-none" />
      <Staff lineup={lineup} side="home" />
      <Half lineup={lineup} side="home" />
      <div className="-translate-y-1/2 absolute inset-x-13 top-1/2 flex items-center justify-between leading-10">
        <div className="flex flex-col gap-12">
          <span>
            {lineup.homeArray && '阵型 '}
            {formationOf(lineup, 'home')}
          </span>
          <span>
            {lineup.guestArray && '阵型 '}
            {formationOf(lineup, 'guest')}
          </span>
        </div>
        <div className="flex flex-col gap-12 text-right text-ink">
          <span>{ageAndWorth(lineup.homeAverageAge, lineup.homeSumWorth)}</span>
          <span>{ageAndWorth(lineup.guestAverageAge, lineup.guestSumWorth)}</span>
        </div>
      </div>
      <Half lineup={lineup} side="guest" />
      <Staff lineup={lineup} side="guest" />
    </div>
    <TeamBar lineup={lineup} side="guest" />
  </div>
);

const formationOf = (lineup: ZqLineupEntity, side: Side) => lineup[`${side}Array`]?.split('').join('-') ?? '阵型暂无';

const TeamBar = ({ lineup, side }: Props) => (
  <div
    className={`flex h-34 items-center gap-8 px-12 font-medium text-white ${side === 'home' ? 'bg-[#e26257]' : 'bg-[#4e81de]'}`}
  >
    <SideLabel side={side} logoClass="size-18" className="flex-1" />
    {side === 'home' && <span className="max-w-1/2 truncate text-center">{lineup.locationCn}</span>}
    <span className="flex-1 text-right">{formationOf(lineup, side)}</span>
  </div>
);

/** The coach and the referee in the corners. Long names take a second line rather than run into the goalkeeper. */
function Staff({ lineup, side }: Props) {
  const [coach, referee] = [lineup[`${side}CoachName`], lineup[`${side}Umpire`]];
  return (
    <p className={`absolute inset-x-13 flex justify-between ${side === 'home' ? 'top-8' : 'bottom-8 items-end'}`}>
      <span className="max-w-[calc(50%-38px)]">{coach !== null && `教练：${coach.trim()}`}</span>
      <span className="max-w-[calc(50%-38px)] text-right">
        {!lineup.isPrevious && referee !== null && `主裁判：${referee.trim()}`}
      </span>
    </p>
  );
}

/** The players of one side. A half that is crowded lets its rows reach into each other, whose players stand apart. */
const Half = observer(({ lineup, side }: Props) => {
  const { marks } = useFound(ZqLineupController);
  const players = lineup[`${side}Lineup`] ?? [];
  const rows = pitchRows(lineup[`${side}Array`], players.length);
  const drawn = side === 'home' ? rows : rows.toReversed().map(row => row.toReversed());
  return (
    <div
      className={`relative flex min-h-0 flex-1 flex-col justify-between px-5 pb-20 ${side === 'home' ? 'pt-17' : 'pt-24'}`}
    >
      {drawn.map(row => (
        <div key={row[0]} className="flex h-55 min-h-0 text-ink">
          {row.map(place => {
            const player = players[place];
            return (
              <div key={place} className="flex min-w-0 flex-1">
                {player && (
                  <PitchPlayer
                    player={player}
                    marks={marks.get(player.playerId ?? '')}
                    side={side}
                    onTap={() => openPlayerCard(lineup, player, side)}
                  />
                )}
              </div>
            );
          })}
        </div>
      ))}
    </div>
  );
});

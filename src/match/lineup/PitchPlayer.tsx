import { PitchMark } from '../../matches/ZqMatchEventIcons';
import type { Side } from '../detail/DetailSport';
import { PlayerPhoto } from '../parts/PlayerPhoto';
import { sideColors } from '../parts/sideColors';
import type { PlayerMarks } from './markPlayers';
import type { ZqLineupPlayerEntity } from './ZqLineupEntity';

interface Props {
  player: ZqLineupPlayerEntity;
  marks: PlayerMarks | undefined;
  side: Side;
  onTap: () => void;
}

/** A player on the pitch, with what he did at the corners of his photo. */
export function PitchPlayer({ player, marks, side, onTap }: Props) {
  const { deep, rating } = sideColors[side];
  const mark = (type: number | undefined, place: string) =>
    type !== undefined && (
      <span className={`absolute ${place}`}>
        <PitchMark type={type} />
      </span>
    );
  return (
    <button type="button" className="flex min-w-0 flex-1 flex-col items-center *:shrink-0" onClick={onTap}>
      <span className="relative flex h-28 w-60 justify-center">
        <PlayerPhoto src={player.playerLogo} number={player.number} color={deep} />
        {mark(marks?.card, 'top-0 left-13')}
        {mark(marks?.corner, 'top-0 right-13')}
        {mark(marks?.goal, 'bottom-0 left-13')}
        {mark(marks?.change, 'right-13 bottom-0')}
        {marks?.minute && (
          <span className="absolute right-0 bottom-0 w-13 whitespace-nowrap text-left text-8 text-ink leading-10">
            {marks.minute}'
          </span>
        )}
      </span>
      <span className="mt-3 max-w-full truncate px-2 font-medium text-9 leading-11">{player.name}</span>
      {player.hasRating && (
        <span className="mt-1 h-12 w-25 rounded-10 text-8 text-white leading-12" style={{ background: rating }}>
          {player.rating}
        </span>
      )}
    </button>
  );
}

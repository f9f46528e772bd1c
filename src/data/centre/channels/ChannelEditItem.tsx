import { AssetImage } from '../../../kit/AssetImage';
import { useLongPress } from '../../../kit/useLongPress';
import type { LeagueChannelEntity } from '../../LeagueChannelEntity';
import { LeagueLabel } from '../leagues/LeagueLabel';

interface Props {
  league: LeagueChannelEntity;
  /** What a tap does, if not to go there. */
  sign: 'add' | 'remove' | null;
  onTap: () => void;
  onLongPress?: (() => void) | undefined;
}

/** A league among those to be chosen. */
export const ChannelEditItem = ({ league: { leagueLogo, leagueName }, sign, onTap, onLongPress }: Props) => {
  const press = useLongPress(() => onLongPress?.());
  return (
    <button type="button" className="relative h-75 w-54 pt-9" onClick={onTap} {...(onLongPress && press)}>
      <LeagueLabel logo={leagueLogo} name={leagueName} />
      {sign && <AssetImage name={`channel_${sign}.png`} width={18} className="absolute top-0 right-0" />}
    </button>
  );
};

import { observer } from 'mobx-react-lite';
import { NetworkImage } from '../../kit/NetworkImage';
import type { Side } from '../detail/DetailSport';
import { useMatch } from '../detail/MatchDetailController';

interface Props {
  side: Side;
  logoClass?: string;
  nameClass?: string;
  className?: string;
  /** Stands for a logo that can't be shown, if not what the sport has for it. */
  fallback?: string;
}

/** The logo and the name of a side of the match whose page this is. */
export const SideLabel = observer(
  ({ side, logoClass = 'size-28', nameClass = 'truncate', className = '', fallback }: Props) => {
    const { sport, teams } = useMatch();
    const { logo, name } = teams[side];
    return (
      <span className={`flex min-w-0 items-center gap-4 ${className}`}>
        <NetworkImage src={logo} fallback={fallback ?? sport.placeholder} className={`object-contain ${logoClass}`} />
        <span className={nameClass}>{name}</span>
      </span>
    );
  },
);

import { observer } from 'mobx-react-lite';
import { NetworkImage } from '../../kit/NetworkImage';
import type { Side } from '../detail/DetailSport';
import { useMatch } from '../detail/MatchDetailController';

/** The logo of a side of the match whose page this is. */
export const SideLogo = observer(({ side, className }: { side: Side; className: string }) => {
  const { sport, teams } = useMatch();
  return <NetworkImage src={teams[side].logo} fallback={sport.placeholder} className={`object-contain ${className}`} />;
});

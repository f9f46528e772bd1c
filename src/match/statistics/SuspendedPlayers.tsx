import { observer } from 'mobx-react-lite';
import { useFound } from '../../core/PageStackView';
import { positionName } from '../../sport/positionName';
import { MissingPlayer } from '../parts/MissingPlayer';
import { SidesCard } from '../parts/SidesCard';
import { LqLineupController } from './LqLineupController';
import { Shirt } from './Shirt';

/** The injured and suspended players of both sides. */
export const SuspendedPlayers = observer(() => {
  const { value } = useFound(LqLineupController).suspended;
  if (!value || value.isEmpty) return null;
  const players = { home: value.homeTeamInfo ?? [], guest: value.awayTeamInfo ?? [] };
  return (
    <SidesCard icon="match_info_suspend.png" title="伤病及禁赛球员">
      {side =>
        players[side].map((player, i) => (
          <MissingPlayer
            // biome-ignore lint/suspicious/noArrayIndexKey: the server may send no id
            key={i}
            picture={<Shirt number={player.shirtNumber} size={24} />}
            name={player.playerName}
            cause={player.cause}
            position={positionName(player.position)}
            reason={player.reason}
          />
        ))
      }
    </SidesCard>
  );
});

import { useController } from '../../core/PageStackView';
import { basketballTeam } from './basketballTeam';
import { TeamController } from './TeamController';
import { TeamPage } from './TeamPage';

/** The page of a basketball team. */
export default function LqTeamDetailPage({ args: id }: { args: number }) {
  return <TeamPage team={useController(() => new TeamController(basketballTeam, id))} />;
}

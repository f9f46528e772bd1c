import { useController } from '../../core/PageStackView';
import { footballTeam } from './footballTeam';
import { TeamController } from './TeamController';
import { TeamPage } from './TeamPage';

/** The page of a football team. */
export default function ZqTeamDetailPage({ args: id }: { args: number }) {
  return <TeamPage team={useController(() => new TeamController(footballTeam, id))} />;
}

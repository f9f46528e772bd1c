import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import type { FocusTeamEntity } from '../../../account/follows/FollowedEntity';
import { SportFollowButton } from '../../../account/follows/SportFollowButton';
import { teamFollows } from '../../../account/follows/SportFollows';
import { Loaded } from '../../../core/Loaded';
import { NetworkImage } from '../../../kit/NetworkImage';
import { PageFrame } from '../../../kit/PageFrame';
import { Scroller } from '../../../kit/Scroller';
import { SideMenu } from '../../../kit/SideMenu';
import { LoadingWidget } from '../../../kit/state/LoadingWidget';
import { onEvent } from '../../../platform/analytics';
import { openTeam } from '../../../sport/openMatch';
import { football } from '../../../sport/Sport';
import { TeamApi } from '../TeamApi';

const eventId = 'wd_wdgz_gzan';
const follows = teamFollows(football.id);

/** Lets users choose the football teams that they follow, league by league. */
export default observer(function FocusTeamPage() {
  const [leagues] = useState(() => new Loaded(TeamApi.teamForSelect));
  const [index, setIndex] = useState(0);
  /** Whoever isn't told of counts as followed. */
  const isRecorded = ({ focus }: FocusTeamEntity) => focus !== 0 && leagues.isTheirs;
  const isFollowed = (team: FocusTeamEntity) => follows.isFollowed(team.id, isRecorded(team));
  const titles = (leagues.value ?? []).map(({ leagueName, teamList }) => {
    const count = teamList?.filter(isFollowed).length;
    return `${leagueName ?? ''}${count ? `(${count})` : ''}`;
  });
  return (
    <PageFrame title="关注球队">
      <LoadingWidget load={leagues}>
        {leagues => (
          <div className="flex min-h-0 flex-1">
            <SideMenu titles={titles} selectedIndex={index} onTap={setIndex} />
            <Scroller key={index} className="min-w-0 bg-white">
              {leagues[index]?.teamList?.map((team, i) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: a team may come without an id
                <TeamRow key={i} team={team} recorded={isRecorded(team)} />
              ))}
            </Scroller>
          </div>
        )}
      </LoadingWidget>
    </PageFrame>
  );
});

const TeamRow = ({ team: { id, logo, name }, recorded }: { team: FocusTeamEntity; recorded: boolean }) => {
  function open() {
    onEvent(eventId, { [eventId]: '5' });
    openTeam(football.id, id);
  }
  return (
    <div className="flex h-50 items-center gap-12 px-12">
      <button type="button" className="flex h-full min-w-0 flex-1 items-center gap-8 text-left" onClick={open}>
        <NetworkImage src={logo} className="size-24 rounded-2 object-contain" />
        <span className="line-clamp-2 text-balance min-w-0">{name}</span>
      </button>
      {id !== null && (
        <SportFollowButton
          follows={follows}
          id={id}
          recorded={recorded}
          look="thin"
          onFollow={() => onEvent(eventId, { [eventId]: '4' })}
        />
      )}
    </div>
  );
};

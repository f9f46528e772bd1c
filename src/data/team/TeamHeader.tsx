import { observer } from 'mobx-react-lite';
import { SportFollowButton } from '../../account/follows/SportFollowButton';
import { teamFollows } from '../../account/follows/SportFollows';
import { RoundedButton } from '../../kit/RoundedButton';
import { onEvent } from '../../platform/analytics';
import { DataHeader } from '../parts/DataHeader';
import type { TeamController } from './TeamController';

/** Who the team is, where it stands and how it has played of late. */
export const TeamHeader = observer(({ team }: { team: TeamController }) => {
  const { sport, id } = team;
  const profile = team.profile.value;
  /** Without tabs, they say so in their place. */
  const isLost = team.profile.phase === 'failed' && team.tabs.length > 0;
  return (
    <div className={`shrink-0 text-white ${sport.headerClass}`}>
      <div className="pr-30 pl-24">
        <DataHeader
          logo={profile?.logo}
          // A grey box stands for what isn't known, the picture for what doesn't load.
          {...(profile?.logo ? { placeholder: sport.placeholder, logoClass: 'size-60' } : { logoClass: 'm-3 size-54' })}
          name={profile?.name}
          nameEn={profile?.nameEn}
        >
          {isLost ? (
            <RoundedButton
              className="h-24 shrink-0 rounded-4 border-[0.5px] px-8 text-13 text-white"
              onTap={team.profile.reload}
            >
              重新加载
            </RoundedButton>
          ) : (
            <SportFollowButton
              follows={teamFollows(sport.id)}
              id={id}
              {...(sport.tellsFollow && { recorded: team.isFollowed })}
              look="white"
              question={null}
              onFollow={() => onEvent('sjpd_qdxq', { sjpd_qdxq: '3' })}
              onChange={team.followed}
            />
          )}
        </DataHeader>
      </div>
      <div className="mt-28 flex items-center text-center">
        <Fact value={profile?.rankName ?? '-'} label={profile?.rankedIn ?? '-'} />
        <i className="h-24 w-[0.5px] bg-white/20" />
        <Fact value={profile?.form} label="近期状态" />
      </div>
    </div>
  );
});

const Fact = ({ value, label }: { value: string | null | undefined; label: string }) => (
  <div className="min-w-0 flex-1 px-8">
    <p className="h-20 truncate text-14">{value}</p>
    <p className="truncate text-10 opacity-60">{label}</p>
  </div>
);

/*
 * Loads a football team's squad and shows a card for each position that has players. Each card is
 * a grid of two columns, the player and his worth. Whether the team is a nation, and its name,
 * come from the profile that the page shares; they decide on the heading and on which countries
 * are left out.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Loaded } from '../../../core/Loaded';
import { hasValue } from '../../../core/text';
import { Scroller } from '../../../kit/Scroller';
import { LoadingWidget } from '../../../kit/state/LoadingWidget';
import { PlayerLine } from '../../parts/PlayerLine';
import { TeamApi } from '../TeamApi';
import { useTeam } from '../TeamController';
import type { ZqTeamInfoEntity } from '../ZqTeamInfoEntity';
import type { Player, ZqTeamLineupGroupEntity } from './ZqTeamLineupGroupEntity';

/** The squad of a football team by positions, with what its players are worth. */
export const ZqTeamLineupView = observer(() => {
  const { id } = useTeam();
  // The initializer runs once per mount, so later renders keep the same Loaded and the squad it
  // holds.
  const [squad] = useState(() => new Loaded(how => TeamApi.getZqTeamLineup(id, how)));
  const groups = squad.value ?? [];
  // Also true if there are no groups at all.
  const isEmpty = groups.every(({ list }) => list?.length === 0);
  return (
    <Scroller className="flex h-full flex-col bg-[#f7f7f7] pb-50">
      <LoadingWidget load={squad} data={isEmpty}>
        {() =>
          groups.map(
            (group, i) =>
              // biome-ignore lint/suspicious/noArrayIndexKey: a group is its place
              hasValue(group.list) && <Group key={i} group={group} isFirst={i === 0} />,
          )
        }
      </LoadingWidget>
    </Scroller>
  );
});

interface GroupProps {
  /**
   * Its list must have players, as the card reads it without a check.
   */
  group: ZqTeamLineupGroupEntity;
  /**
   * Tells whether it is first in the server's list, even if groups without players are left out.
   */
  isFirst: boolean;
}

const Group = observer(({ group: { title, list }, isFirst }: GroupProps) => {
  const { profile, sport } = useTeam<ZqTeamInfoEntity>();
  // Until the profile is there, the team counts as a club without a name, so no country is left
  // out. The observer redraws the card when it comes.
  const { isNation = false, name = null } = profile.value ?? {};
  // If nobody in the group has a value, heading and cells stay empty but remain in place, as the
  // grid needs two cells per row.
  const hasValues = list!.some(({ value }) => hasValue(value));
  return (
    <section
      className={`grid grid-cols-[minmax(0,1fr)_auto] items-center gap-x-8 rounded-8 bg-white px-12 pt-16 pb-8 ${sport.cardClass}`}
    >
      <h2 className="font-medium text-16">{title}</h2>
      <p className="text-center text-12 text-sub">
        {hasValues && (isNation && !isFirst ? '俱乐部/身价(英镑)' : '身价(英镑)')}
      </p>
      {list!.map((player, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the server may send no id
        <div key={i} className="contents">
          <div className="flex h-50 items-center">
            <PlayerLine photo={player.photo} name={player.playerCn} detail={describe(player, name)} />
          </div>
          <div className="text-center text-13">{hasValues && <Worth player={player} />}</div>
        </div>
      ))}
    </section>
  );
});

/** His number, his age and his country, unless that is the team itself. */
const describe = ({ number, age, countryCn }: Player, team: string | null) =>
  [number && `${number}号\u2000`, age && `${age}岁\u2000`, countryCn !== team && countryCn].filter(Boolean).join('');

/** What a player is worth, and who pays him if he plays for a nation. */
function Worth({ player: { value, teamCn, type, place } }: { player: Player }) {
  // Null, an empty text, "0" and texts that aren't numbers all fail this test and end as a dash,
  // while "1200" shows as "1200万".
  const isWorth = Number(value) > 0;
  // Players of a nation have a club to name. The head coach may carry the same types but gets no
  // such line.
  const isAbroad = (type === 1 || type === 2) && place !== '主教练';
  // The club shows if either it or the worth is known, with a dash for a missing club above a
  // known worth. With neither, a single dash is left.
  return (
    <>
      {isAbroad && (isWorth || hasValue(teamCn)) && (
        <p className="max-w-130 truncate font-medium text-11">{teamCn || '-'}</p>
      )}
      {isWorth ? `${value}万` : '-'}
    </>
  );
}

import type { Absence } from '../match/absences.ts';
import type { FootballMatch } from '../match/FootballMatch.ts';
import { goalKinds, kinds } from '../match/footballCourse.ts';

const words: Record<Absence['kind'], string> = { injured: '缺阵', suspended: '停赛', other: '缺席' };

/** A line in the form that the app takes apart, such as "林浩(后卫), 12场 膝伤 3球 缺阵". It counts the last matches. */
export function footballInjury({ player, reason, kind }: Absence, last: readonly FootballMatch[]) {
  const played = last.filter(({ cast }) => [...cast.spells.keys()].some(({ id }) => id === player.id));
  const goals = played
    .flatMap(({ cast }) => cast.events)
    .filter(event => event.player.id === player.id && goalKinds.includes(event.kind) && event.kind !== kinds.ownGoal);
  return `${player.name}(${player.position}), ${played.length}场 ${reason} ${goals.length}球 ${words[kind]}`;
}

const positions: Record<string, string> = {
  PG: '组织后卫',
  SG: '得分后卫',
  SF: '小前锋',
  PF: '大前锋',
  C: '中锋',
};

/** The same for basketball, such as "林致远(- -)后卫 缺阵 膝伤". */
export const basketballInjury = ({ player, reason, kind }: Absence) =>
  `${player.name}(- -)${positions[player.position]} ${words[kind]} ${reason}`;

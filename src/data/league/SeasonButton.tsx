import { observer } from 'mobx-react-lite';
import { ChoiceButton } from '../../kit/ChoiceButton';
import { seasonLabel } from '../../kit/seasonLabel';
import { onEvent } from '../../platform/analytics';
import type { LeagueDataController } from './LeagueDataController';

interface Props {
  league: LeagueDataController;
  onSeason: (index: number) => void;
}

/** Shows the season, and lets the user choose another. */
export const SeasonButton = observer(({ league: { seasons, seasonIndex }, onSeason }: Props) => (
  <ChoiceButton
    title="选择赛季"
    items={seasons.map(seasonLabel)}
    index={seasonIndex}
    onOpen={() => onEvent('sjpd_lx', { sjpd_lx: 0 })}
    onIndex={onSeason}
    className="h-20 min-w-52 border-faint px-6"
  />
));

import { observer } from 'mobx-react-lite';
import { ChoiceButton } from '../../../kit/ChoiceButton';
import { seasonLabel } from '../../../kit/seasonLabel';
import type { SeasonChoice } from './SeasonChoice';

interface Props {
  choice: SeasonChoice;
  /** Its size and look. */
  className?: string;
}

/** Shows the season of some figures, and lets the user choose another. */
export const SeasonButton = observer(({ choice, className = 'h-22 w-61 shrink-0 border-sub' }: Props) => (
  <ChoiceButton
    title="选择年份"
    items={choice.options.seasons.map(({ seasonYear }) => seasonLabel(seasonYear))}
    index={choice.options.places.season}
    onIndex={index => choice.choose('season', index)}
    className={className}
  />
));

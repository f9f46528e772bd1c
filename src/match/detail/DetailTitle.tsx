import type { IObservableValue } from 'mobx';
import { observer } from 'mobx-react-lite';
import type { MatchDetailController } from './MatchDetailController';

interface Props {
  match: MatchDetailController;
  /** Whether the header has folded away. A box: while a finger scrolls, nothing else is drawn again. */
  folded: IObservableValue<boolean>;
}

/** What the bar says: which match it is, and once the header has gone, how it stands. */
export const DetailTitle = observer(({ match: { sport, head }, folded }: Props) =>
  folded.get() ? (
    <sport.FoldedTitle head={head.value} />
  ) : (
    <div className="fold-out">
      <sport.Title head={head.value} />
    </div>
  ),
);

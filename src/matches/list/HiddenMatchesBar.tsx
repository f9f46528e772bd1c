import { observer } from 'mobx-react-lite';
import { onEvent } from '../../platform/analytics';
import { MatchListBottomBar } from './MatchListBottomBar';
import type { MatchListController } from './MatchListController';

/** Tells how many matches the filter of the list hides, until the user closes it. */
export const HiddenMatchesBar = observer(({ list: { filter, hideCount } }: { list: MatchListController }) => {
  if (!hideCount || filter.barClosed) return null;
  const close = () => {
    onEvent('bspd_sxfc_gb');
    filter.closeBar();
  };
  const reset = () => {
    onEvent('bspd_sxfc_hf');
    filter.onSelectDefaultMatch();
  };
  return <MatchListBottomBar count={hideCount} onClose={close} onReset={reset} />;
});

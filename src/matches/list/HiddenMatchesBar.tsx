import { observer } from 'mobx-react-lite';
import { Utils } from '../../kit/Utils';
import { MatchListBottomBar } from './MatchListBottomBar';
import type { MatchListController } from './MatchListController';

/** Tells how many matches the filter of the list hides, until the user closes it. */
export const HiddenMatchesBar = observer(({ list: { filter, hideCount } }: { list: MatchListController }) => {
  if (!hideCount || filter.barClosed) return null;
  const close = () => {
    Utils.onEvent('bspd_sxfc_gb');
    filter.closeBar();
  };
  const reset = () => {
    Utils.onEvent('bspd_sxfc_hf');
    filter.onSelectDefaultMatch();
  };
  return <MatchListBottomBar count={hideCount} onClose={close} onReset={reset} />;
});

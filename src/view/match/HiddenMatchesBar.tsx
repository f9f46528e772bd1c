import { observer } from 'mobx-react-lite';
import type { MatchListController } from '../../controller/match/list/MatchListController';
import { Utils } from '../../utils/Utils';
import { MatchListBottomBar } from '../../widgets/MatchListBottomBar';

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

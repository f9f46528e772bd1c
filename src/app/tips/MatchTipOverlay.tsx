import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { MatchTipOverlayState } from './MatchTipOverlayState';
import { MatchTipView } from './MatchTipView';

/** Shows goals, red cards and results over every page. */
export default observer(function MatchTipOverlay() {
  const [overlay] = useState(() => new MatchTipOverlayState());

  useEffect(() => {
    const listening = new AbortController();
    overlay.follow(listening.signal);
    return () => listening.abort();
  }, [overlay]);

  return overlay.card && <MatchTipView key={overlay.card.id} card={overlay.card} />;
});

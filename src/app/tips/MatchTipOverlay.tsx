import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { WsHub } from '../../server/WsHub';
import { MatchTipOverlayState } from './MatchTipOverlayState';
import { MatchTipView } from './MatchTipView';

/** Shows goals, red cards and results over every page. */
export default observer(function MatchTipOverlay() {
  const [overlay] = useState(() => new MatchTipOverlayState());

  useEffect(() => {
    const listening = new AbortController();
    WsHub.all.listen(message => overlay.receive(message), listening.signal);
    return () => listening.abort();
  }, [overlay]);

  return overlay.card && <MatchTipView key={overlay.card.id} card={overlay.card} />;
});

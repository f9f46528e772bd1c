import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { useController, usePage } from '../core/PageStackView';
import { isAppAddress, isThere, isWebAddress, openOutside, secured } from '../platform/browser';
import { followFrameTouches } from '../platform/frameTouches';
import { phone } from '../platform/phone';
import { isOwnAddress } from '../platform/settings';
import { FrameSteps } from './FrameSteps';
import { doJump } from './jump';
import { EmptyView } from './state/EmptyView';

/** Web pages may do all but lead the app itself away. */
const sandbox = 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox allow-downloads';

interface Props {
  url: string;
  /** Whether a long press on the page does nothing. Browsers leave that to the page. */
  longpress?: boolean;
  /** Whether a page of others has brought the address: it might lead on to them. */
  foreign?: boolean;
  /** Whether the back key first goes back in the web page, and not at once out of it. */
  walksBack?: boolean;
}

/** Shows a web page, whose scripts may send the app jumps: `parent.postMessage(jump, '*')`. */
export const WebFrame = observer(({ url, longpress = false, foreign = false, walksBack = false }: Props) => {
  const page = usePage();
  const steps = useController(() => new FrameSteps(page, walksBack));
  const [isMissing, setMissing] = useState(false);
  const address = secured(url);
  // With its own origin, what lies beside the app could read all that the app knows. So it counts as a page of others.
  const ownOrigin = isAppAddress(address) ? '' : 'allow-same-origin';
  // With one question after the other, a page of others could keep the user from ever leaving.
  const modals = !foreign && isOwnAddress(address) ? 'allow-modals' : '';
  /** Whether a page of others has opened something. It may do so once by itself, and then once for each touch: else nobody could leave. */
  const hasLed = useRef(false);

  useEffect(() => {
    const showing = new AbortController();
    const touches = followFrameTouches(showing.signal);
    const listener = ({ source, origin, data }: MessageEvent) => {
      if (source !== steps.frame?.contentWindow || typeof data !== 'string') return;
      const isTouched = touches.isTouched();
      steps.look();
      if (isOwnAddress(origin)) doJump(data);
      else if ((isTouched || !hasLed.current) && doJump(data, { isTouched })) {
        hasLed.current = true;
        touches.forget();
      }
    };
    addEventListener('message', listener, { signal: showing.signal });
    return () => showing.abort();
  }, [steps]);

  useEffect(() => {
    if (!longpress) return;
    void phone?.holdPresses({ on: true });
    return () => void phone?.holdPresses({ on: false });
  }, [longpress]);

  // The host may know nothing of https.
  useEffect(() => {
    if (address !== url) void isThere(address).then(isThere => setMissing(!isThere));
  }, [address, url]);

  if (!isWebAddress(url)) return null;
  if (isMissing || steps.isRestless) {
    return <EmptyView text="网页打不开，请用浏览器查看" buttonText="打开浏览器" onTap={() => openOutside(url)} fill />;
  }
  return (
    // The frame may be gone before React removes it.
    <div className="size-full">
      <iframe
        ref={frame => void (steps.frame = frame ?? steps.frame)}
        title="网页"
        src={address}
        className="size-full"
        sandbox={`${sandbox} ${ownOrigin} ${modals}`}
        allow="fullscreen"
      />
    </div>
  );
});

const isTouched = () => navigator.userActivation.isActive;

/**
 * Tells whether a finger has just touched the web page in a frame, and forgets it for whoever has made use of that. Chromium
 * counts it as a touch of the app, too, for some seconds; so those of the app itself are used up at once, until the signal
 * aborts.
 */
export function followFrameTouches(signal: AbortSignal) {
  const forget = () => {
    // Whoever hands on a right to another window uses up their touch. Here the window is the same, and nothing comes of it.
    const options = { targetOrigin: location.origin, delegate: 'fullscreen' };
    if (isTouched()) postMessage(null, options);
  };
  forget();
  // Not before the app has answered the touch.
  const forgetSoon = () => void setTimeout(forget);
  for (const type of ['pointerup', 'keydown', 'click']) addEventListener(type, forgetSoon, { capture: true, signal });
  return { isTouched, forget };
}

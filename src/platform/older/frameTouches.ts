/**
 * Whether a message that hands on the right to fill the screen uses up the touch of the user, as `followFrameTouches` wants. Where
 * it does, it needs one, and a page that has just started has none.
 */
function usesUpTouch() {
  const options = { targetOrigin: location.origin, delegate: 'fullscreen' };
  try {
    postMessage(null, options);
    return false;
  } catch {
    return true;
  }
}

// Chromium 103. A touch counts for five seconds: within these, only a new one does.
if (!usesUpTouch()) {
  const { userActivation } = navigator;
  const send = postMessage;
  let usedUp = 0;
  Object.defineProperty(navigator, 'userActivation', {
    value: {
      get isActive() {
        return userActivation.isActive && Date.now() - usedUp > 5000;
      },
    },
  });
  window.postMessage = (message: unknown, ...options: unknown[]) => {
    const [first] = options;
    if (first instanceof Object && 'delegate' in first) usedUp = Date.now();
    else Reflect.apply(send, window, [message, ...options]);
  };
  // A finger that only goes down means nothing yet.
  for (const type of ['pointerup', 'click']) addEventListener(type, () => (usedUp = 0), true);
  // When it comes from the app to a frame, that is all the app hears of it. The frame itself can't bring it about.
  addEventListener('mouseover', ({ target }) => target instanceof HTMLIFrameElement && (usedUp = 0), true);
}

export {};

import { phone } from './phone';

/** The vibration of the phone. A browser may refuse it, which is never an error. */
export const haptics = {
  selectionClick: () => vibrate(10),
  mediumImpact: () => vibrate(20),
  vibrate: () => vibrate(500),
};

function vibrate(time: number) {
  if (phone) void phone.vibrate({ time });
  // Chromium reports a vibration before the first tap as an error.
  else if (globalThis.navigator?.userActivation?.hasBeenActive) navigator.vibrate?.(time);
}

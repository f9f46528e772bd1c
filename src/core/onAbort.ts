/**
 * Ends something when its signal aborts, and at once when it has done so already. Gives what calls that off, for what ends
 * before.
 */
export function onAbort(signal: AbortSignal, end: () => unknown) {
  const run = () => void end();
  if (signal.aborted) run();
  else signal.addEventListener('abort', run, { once: true });
  return () => signal.removeEventListener('abort', run);
}

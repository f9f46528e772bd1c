import { log } from './log';

/**
 * An action that runs until it has succeeded once, and tells whether it has. Calls share a run that is under way; after
 * a failure the next one starts anew.
 */
export function untilDone(name: string, action: () => Promise<void>) {
  let run: Promise<boolean> | null = null;
  const fail = (error: unknown) => {
    run = null;
    log(name, error);
    return false;
  };
  return () => (run ??= action().then(() => true, fail));
}

/** An action that ignores calls while it runs, so that a double tap acts once. */
export function oneAtATime<Args extends unknown[], Result>(action: (...args: Args) => Promise<Result>) {
  let running = false;
  return async (...args: Args) => {
    if (running) return undefined;
    running = true;
    try {
      return await action(...args);
    } finally {
      running = false;
    }
  };
}

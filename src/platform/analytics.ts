import { log } from '../core/log';

type Parameters = Readonly<Record<string, unknown>>;

/** The analytics service. It exists only on a phone and sends nothing before the user has consented. */
export const analytics = {
  started: false,
  /** Counts the users of each channel apart. */
  start(channel: string) {
    analytics.started = true;
    report('start', channel);
  },
  pageStart: (name: string) => report('page start', name),
  pageEnd: (name: string) => report('page end', name),
};

/** Reports what the user does. */
export const onEvent = (id: string, parameters: Parameters = { [id]: id }) => report('event', id, parameters);

function report(...words: unknown[]) {
  if (analytics.started) log('analytics', ...words);
}

/** Hands every error that nothing caught to the handler. */
export function guardErrors(handle: (error: unknown, stack: string) => void) {
  const pass = (error: unknown) => handle(error, error instanceof Error ? (error.stack ?? '') : '');
  addEventListener('error', event => pass(event.error ?? event.message));
  addEventListener('unhandledrejection', event => pass(event.reason));
}

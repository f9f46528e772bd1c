import { vi } from 'vitest';

/**
 * A browser whose requests are stuck as long as there is no answer, until they are told to stop. Its time limits
 * follow the fake clock, unlike the real ones.
 */
export function stubFetch(answer: () => Response | undefined) {
  vi.spyOn(AbortSignal, 'timeout').mockImplementation(time => {
    const limit = new AbortController();
    setTimeout(() => limit.abort(new DOMException('', 'TimeoutError')), time);
    return limit.signal;
  });
  vi.stubGlobal('fetch', async (_: string, { signal }: RequestInit = {}) => {
    const reply = answer();
    return reply ?? new Promise((_, reject) => signal?.addEventListener('abort', () => reject(signal.reason)));
  });
}

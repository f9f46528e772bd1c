const lost = new Set<string>();

/**
 * Most versions of Chromium never again ask for a script that has got lost once, however good the connection is by now. So when
 * what the user waits for fails a second time, and the server answers, the page starts anew. What is missing there doesn't come
 * by that: it does so once a minute at most.
 */
export async function startAnewFor(error: unknown) {
  const message = String(error);
  // Safari, which does ask again, has another text.
  if (!message.includes('imported module')) return;
  const again = lost.has(message);
  lost.add(message);
  if (!again || Date.now() - Number(sessionStorage.startedAnew ?? 0) < 60_000) return;
  const answer = await fetch(location.href, { cache: 'no-store' }).catch(() => null);
  if (!answer?.ok) return;
  sessionStorage.startedAnew = Date.now();
  location.reload();
}

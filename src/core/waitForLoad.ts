import { Failure } from './Failure';
import type { Load } from './Load';
import { waitFor } from './waitFor';

/** Lets a tap wait for what it needs, as long as its page is open. False if it doesn't come, as the user is told. */
export async function waitForLoad(signal: AbortSignal, load: Load) {
  if (load.phase === 'ready') return true;
  const look = async () => (await load.look()) || new Failure();
  return !((await waitFor(signal, '加载失败，请检查网络', look)) instanceof Failure);
}

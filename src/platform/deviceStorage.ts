import { log } from '../core/log';
import { atMost } from '../core/wait';
import { phone } from './phone';

/** Asked for at once: the answer comes while the rest of the app is still being read. */
const kept = phone?.kept();

/** Where small values outlast the app, or null where nothing does. */
export async function deviceStorage(): Promise<Storage | null> {
  try {
    return phone ? await phoneStorage(phone) : (globalThis.localStorage ?? null);
  } catch (error) {
    log('the store does not open', error);
    return null;
  }
}

/** A phone may end the app at any time, and writes the storage of its web view much later than the phone itself does. */
async function phoneStorage({ keep }: NonNullable<typeof phone>) {
  const items = await atMost(10_000, kept!);
  // Who took this for an empty storage would write over what is there.
  if (!items) throw new Error('no answer');
  const storage = {
    setItem: (name: string, text: string) => void keep({ name, text }),
    removeItem: (name: string) => void keep({ name }),
  };
  return Object.assign(Object.create(storage), items);
}

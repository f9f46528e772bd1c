import { explain, Failure } from '../core/Failure';
import { invalidate } from '../core/Load';
import { waitFor } from '../core/waitFor';

/** Lets the server delete what the user has published, and tells whether it is gone. */
export async function takeBack(signal: AbortSignal, erase: () => Promise<true | Failure>) {
  const answer = await waitFor(signal, explain('删除'), async () => {
    const answer = await erase();
    // Also for those who have gone back, or when nobody knows whether it counts.
    invalidate();
    return answer;
  });
  // The last try may have been carried out without a reply.
  return !(answer instanceof Failure) || answer.isGone;
}

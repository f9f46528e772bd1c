import { type Failure, nothingIfRefused } from '../core/Failure';
import { Loaded } from '../core/Loaded';
import { userId } from '../server/LocalStore';

/**
 * What users have published before they begin to write: anything else has arrived since, perhaps without a reply. It is asked
 * for at once, so that sending waits for nothing, and stays as it was.
 */
export function ownBefore<Row>(ask: () => Promise<readonly Row[] | Failure>) {
  const own = async () => (userId() && (await nothingIfRefused(ask()))) || [];
  const before = new Loaded<readonly Row[]>(own, { forAll: true, belongsTo: userId });
  void before.look();
  return before;
}

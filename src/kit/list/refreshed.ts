import { Broadcast } from '../../core/Broadcast';

/** Tells when the user has refreshed a list, or tries again to load something: all that has failed on the page comes along. */
export const refreshed = new Broadcast<void>();

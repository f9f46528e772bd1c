import { Loaded } from '../core/Loaded';
import { device } from '../platform/device';
import { AppApi } from './AppApi';

/** What the server says of the newest version of the app. Whoever needs to know asks anew, and all see the answer. */
export const newestVersion = new Loaded(async how => AppApi.checkUpdate(await device.version(), how));

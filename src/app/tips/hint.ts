import { truth } from '../../core/record';
import { stored } from '../../platform/stored';

/** Whether the user has dealt with the hint that leads to the settings of the alerts. */
export const hint = stored({ notifySetted: truth });

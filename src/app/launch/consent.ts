import { truth } from '../../core/record';
import { stored } from '../../platform/stored';

/** Whether the user has accepted the privacy terms. */
export const consent = stored({ agreePrivacy: truth });

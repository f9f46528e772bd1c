import { timeAgo } from '../core/DateFormatUtils';
import { numLimit, zanNum } from '../core/text';
import { onEvent } from '../platform/analytics';
import { imagePath } from './imagePath';

/** Earlier names, until nothing that is being built uses them any more. */
export const Utils = { onEvent, getImgPath: imagePath, formatTime: timeAgo, numLimit, zanNum };

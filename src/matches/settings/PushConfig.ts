import { config } from './config';

/** The notification settings. */
export class PushConfig extends config({
  messagePush: [0, 1],
  newsPush: [1, 1],
  expertPush: [2, 1],
  nightQuiet: [3, 1],
  tabVibration: [101, 1],
}) {}

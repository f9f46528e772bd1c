import { config, oddsCompany } from './config';

/** The football settings. */
export class ZqConfig extends config({
  /** 0: only followed matches alert. */
  tipScope: [1101, 1],
  /** How a goal alerts: 0 popup, 1 sound, 2 vibration; without 0 not at all. */
  goalTipModes: [1102, [0]],
  homeGoalSound: [1103, 4],
  awayGoalSound: [1104, 3],
  redCardTipModes: [1105, [0]],
  /** 0: the popup shows only over the match lists. */
  popupScope: [1106, 1],
  shareFilter: [1107, 1],
  followPush: [1001, 1],
  lineupPush: [1002, 1],
  kickOffPush: [1003, 1],
  resultPush: [1004, 1],
  goalPush: [1005, 1],
  redCardPush: [1006, 1],
  yellowCardPush: [1007, 0],
  cornerPush: [1008, 0],
  oddsShown: [1201, 1],
  teamPositionShown: [1202, 1],
  lotteryNoShown: [1203, 1],
  planCountShown: [1204, 1],
  cardsShown: [1205, 1],
  cornersShown: [1206, 1],
  /** Indexes of the odds types. */
  oddsTypes: [1207, [0, 1, 2]],
  oddsCompany: [1208, () => oddsCompany.initial()],
  /** 0: the initial odds. */
  liveOdds: [1209, 1],
}) {}

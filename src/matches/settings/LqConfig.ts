import { config, oddsCompany } from './config';

/** The basketball settings; those that football has too mean the same. */
export class LqConfig extends config({
  tipScope: [2101, 1],
  resultTipModes: [2102, [0]],
  popupScope: [2103, 1],
  shareFilter: [2104, 1],
  followPush: [2001, 1],
  kickOffPush: [2002, 1],
  resultPush: [2003, 1],
  oddsShown: [2201, 1],
  teamPositionShown: [2202, 1],
  lotteryNoShown: [2203, 1],
  oddsTypes: [2207, [0, 1, 2]],
  oddsCompany: [2208, () => oddsCompany.initial()],
  liveOdds: [2209, 1],
}) {}

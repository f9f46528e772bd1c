import type { How } from '../core/Load';
import { pageOf, rowsOf } from '../core/readRows';
import { ask } from '../server/ask';
import { SecretInfoEntity } from './SecretInfoEntity';
import { SecretPriceEntity } from './SecretPriceEntity';

const pageSize = 15;

/** What is reported from overseas about matches. */
export const IntelligenceApi = {
  /** The reports on one match. */
  getSecretInfo: (matchId: number, sportsId: 1 | 2, how: How) =>
    ask('/info/app-reveal/revealMatch', rowsOf(SecretInfoEntity), { matchId, sportsId }, how),

  /** A page of all reports (0), or of those on matches that go on (1) or are over (2). */
  getSecretList: (type: number, page: number, how: How) =>
    ask('/info/app-reveal/revealList', pageOf(SecretInfoEntity, pageSize), { data: { type }, page, pageSize }, how),

  getSecretPay: (how: How) =>
    ask('/info/app-reveal/revealPrice', SecretPriceEntity, undefined, { ...how, anyCode: true }),
};

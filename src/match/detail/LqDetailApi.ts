import type { How } from '../../core/Load';
import { optional } from '../../core/record';
import { ask } from '../../server/ask';
import { BbDetailHeadInfoEntity } from './BbDetailHeadInfoEntity';
import { matchDetail } from './BbMatchDetailEntity';

const path = '/basketball/app-basketball-match-do';

/** What the page of a basketball match asks for. */
export const LqDetailApi = {
  lqMatchDetailHead: (matchVtlId: number, how: How) => ask(`${path}/head`, BbDetailHeadInfoEntity, { matchVtlId }, how),

  /** Its data count whatever the code of the reply. */
  lqMatchDetail: (matchVtlId: number, how: How) =>
    ask(`${path}/detail`, optional(matchDetail), { matchVtlId }, { ...how, anyCode: true }),
};

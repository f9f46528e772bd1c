import { expect, test } from 'vitest';
import { object, readerOf, type Type } from '../src/core/record.ts';
import { HotExpertEntity } from '../src/experts/HotExpertEntity.ts';
import { UsableCouponEntity } from '../src/payments/UsableCouponEntity.ts';
import { VipInfoEntity } from '../src/payments/vip/VipInfoEntity.ts';
import { ExpertPlanFormEntity } from '../src/plans/ExpertPlanFormEntity.ts';
import { PlanFormDetailEntity, PlanFormEntity } from '../src/plans/PlanFormEntity.ts';
import { PlanMatchPlaysEntity } from '../src/plans/PlanMatchPlaysEntity.ts';
import { PlanSearchParamsEntity } from '../src/plans/PlanSearchParamsEntity.ts';
import { Rows } from '../src/plans/Rows.ts';
import { Backend } from './Backend.ts';
import { call } from './call.ts';

const now = new Date(2026, 2, 5, 14).getTime();

test('the app can read what is answered', async () => {
  const backend = new Backend({ now: () => now });
  const { token } = backend.world.accounts.logIn('13800000088');
  /** Reads the data of a reply, or each row of a list, and tells how many there were. */
  async function read(type: Type<unknown>, path: string, params?: unknown) {
    const { c, d } = await call(backend, path, params, token);
    expect([path, c]).toEqual([path, 200]);
    const rows = Array.isArray(d) ? d : (d.rows ?? [d]);
    for (const row of rows) readerOf(type)(row, path);
    return rows;
  }
  const page = (data: object) => ({ data, page: 1, pageSize: 500 });

  for (const searchType of [1, 2, 3, 4, 5, 6, 7]) {
    const plans = await read(Rows, '/plan/app-plan-do/lastPlanHotAll', page({ searchType, sportsId: 0 }));
    expect(plans.length).toBeGreaterThan(0);
  }
  for (const sportsId of [1, 2]) {
    for (const { expertId } of backend.world.experts.of(sportsId).slice(0, 3)) {
      const history = await read(Rows, '/plan/app-plan-do/planHistory', page({ expertId, sportsId, isFree: 1 }));
      for (const { planId } of history.slice(0, 20)) {
        const { d } = await call(backend, '/plan/app-plan-do/planInfo', { planId: String(planId) });
        for (const picks of d.itemShow) expect(new PlanMatchPlaysEntity(picks).blocks.length).toBeGreaterThan(0);
      }
    }
  }
  await read(PlanSearchParamsEntity, '/plan/app-plan-do/planSearchParams');
  const forms = await read(PlanFormEntity, '/plan/app-plan-list/index', { stage: null, type: 3 });
  for (const { issueId, expertId } of forms) {
    await read(PlanFormDetailEntity, '/plan/app-plan-list/detail', { issueId });
    await read(ExpertPlanFormEntity, '/plan/app-plan-list/listByExpert', { expertId });
  }
  await read(HotExpertEntity, '/plan/app-rank-do/expertHot', { searchType: 1 });
  await read(HotExpertEntity, '/plan/app-plan-match-do/expertTopWithLeague', { leagueId: 101, sportsId: 1 });
  // A number that stands alone comes as its digits.
  expect(await read(object, '/plan/app-expert-do/expertTop', '2')).not.toEqual([]);
  await read(VipInfoEntity, '/user/app-user-vip/vip');
  await read(UsableCouponEntity, '/user/usr-coupon-do/canUseCouponList', { gold: 38, scene: 4 });
});

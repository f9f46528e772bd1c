import { sportOf } from '../match/bySport.ts';
import { plansOf } from '../plans/Plans.ts';
import { termsOf } from '../plans/terms.ts';
import type { Call } from '../world/Call.ts';
import type { Expert } from './Expert.ts';
import { recordOf } from './ExpertRecord.ts';

/** What lists and pages of plans tell of an expert, the caller's view of them included. */
export function expertFields(expert: Expert, sportsId: number, call: Call) {
  const [firstTag, secondTag] = recordOf(expert, sportsId, call).tags;
  return {
    expertId: expert.expertId,
    expertLogo: expert.logo,
    expertName: expert.name,
    expertInfo: expert.introduction,
    firstTag: firstTag ?? null,
    secondTag: secondTag ?? null,
    isFocus: call.user?.people.has(expert.expertId) ? 1 : 0,
  };
}

/** Where an expert is live. */
export function liveFields(expert: Expert, { world, now }: Call) {
  const match = plansOf(world).liveMatch(expert, now);
  return match
    ? { liveId: match.fixture.id, matchId: match.fixture.id, liveSportsId: sportOf(match) }
    : { liveId: null, matchId: null, liveSportsId: null };
}

/** The plans that can still be bought. */
export const plansOnSale = (expert: Expert, sportsId: number, { world, now }: Call) =>
  plansOf(world)
    .ofExpert(expert, sportsId, now, 1)
    .filter(plan => now < plan.begin && termsOf(plan).real > 0);

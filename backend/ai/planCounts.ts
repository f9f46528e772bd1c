import type { Match } from '../match/Match.ts';
import type { Plan } from '../plans/Plan.ts';
import { plansOf } from '../plans/Plans.ts';
import type { World } from '../world/World.ts';

const plays = [
  { playType: 1001, playTypeName: '胜平负' },
  { playType: 1002, playTypeName: '让球胜平负' },
];

/** The outcomes from win to loss, two of them joined in between. */
const outcomes = { s: '胜', sp: '胜平', p: '平', pf: '平负', f: '负' };

/** What a plan expects of a match, by the order of the outcomes. Who expects both a win and a loss counts for the first. */
function expected(plan: Plan, match: Match) {
  const { choices } = plan.forecasts[plan.matches.indexOf(match)]!;
  const keys = 'spf'.split('').filter(key => choices.some(choice => choice.key === key));
  const both = keys.join('');
  return both in outcomes ? both : choices[0]!.key;
}

/** The plans about who wins a match, with a handicap or without. */
export const plansOn = (world: World, match: Match, now: number) =>
  plansOf(world)
    .ofMatch(match, now)
    .filter(({ play }) => plays.some(({ playType }) => playType === play.code));

/** How many experts say by now who wins a match, and how many expect each outcome. */
export function planCountsOf(world: World, match: Match, now: number) {
  const plans = plansOn(world, match, now);
  const playBeans = plays.flatMap(play => {
    const ofPlay = plans.filter(plan => plan.play.code === play.playType);
    if (!ofPlay.length) return [];
    const counts = ofPlay.map(plan => expected(plan, match));
    const [{ offers } = { offers: [] }] = ofPlay[0]!.forecasts;
    return {
      ...play,
      line: offers[0]?.line ?? null,
      changeCnt: Object.fromEntries(
        Object.entries(outcomes).map(([type, typeName]) => [
          type,
          { type, typeName, total: counts.filter(key => key === type).length },
        ]),
      ),
    };
  });
  return { planTotal: new Set(plans.map(({ expert }) => expert)).size, planCnt: { playBeans } };
}

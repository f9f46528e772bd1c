import type { Plan } from '../plans/Plan.ts';
import { plansOf } from '../plans/Plans.ts';
import { nameOf, paidTextOfAll, summaryOf } from '../plans/texts.ts';
import { type Call, refuseMissing } from '../world/Call.ts';
import { dayOf, hour, startOf } from '../world/calendar.ts';
import { isFamous } from '../world/isFamous.ts';
import { Random } from '../world/Random.ts';
import type { Expert } from './Expert.ts';
import { expertsOf } from './Experts.ts';

/** What an expert writes for subscribers: on each day the thoughts behind the day's plans. */
export interface Article {
  id: number;
  expert: Expert;
  publishedAt: number;
  plans: readonly Plan[];
}

export const hasArticles = ({ number }: Expert) => number % 4 === 1;

/** Those of an expert, the newest first. */
export function articlesOf(expert: Expert, { world, now }: Pick<Call, 'world' | 'now'>): Article[] {
  if (!hasArticles(expert)) return [];
  const days = new Map<number, Plan[]>();
  for (const plan of plansOf(world).ofExpert(expert, expert.sports[0]!, now)) {
    const day = dayOf(plan.publishedAt);
    days.set(day, [...(days.get(day) ?? []), plan]);
  }
  return [...days]
    .map(([day, plans]) => ({
      id: day * 1000 + expert.number,
      expert,
      // Not before the last of its plans.
      publishedAt: Math.max(...plans.map(({ publishedAt }) => publishedAt), startOf(day) + 9 * hour),
      plans,
    }))
    .filter(({ publishedAt }) => publishedAt <= now);
}

export function findArticle(id: number, call: Call) {
  const expert = expertsOf(call.world).all[id % 1000];
  return (expert && articlesOf(expert, call).find(article => article.id === id)) ?? refuseMissing('文章不存在');
}

export const articleTitle = ({ plans }: Article) =>
  `今日精选：${nameOf(plans[0]!.matches[0]!)}${plans.length > 1 ? `等${plans.length}个方案` : ''}`;

/** Several plans may be about one match. */
export const articleSummary = ({ plans }: Article) => [...new Set(plans.map(summaryOf))].join('');
export const articleContent = ({ plans }: Article) =>
  `${paidTextOfAll(plans)}<img src="/pictures/meeting/${plans[0]!.matches[0]!.fixture.id}.svg">`;

/** Now and then one is open to everybody. */
export const isOpenToAll = ({ publishedAt }: Article) => dayOf(publishedAt) % 5 === 0;

export const readersOf = ({ id }: Article, seed: number) =>
  new Random(seed, id, 'readers').between(30, 2000) * (isFamous(seed, id) ? 1009 : 1);

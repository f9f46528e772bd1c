import { marksOf } from '../news/marks.ts';
import { newsBy, publishes } from '../news/News.ts';
import { newsRow } from '../news/newsRow.ts';
import { postsOf } from '../news/Posts.ts';
import { newsTypes } from '../news/Publication.ts';
import { findUser } from '../news/people.ts';
import { crowdLikes } from '../news/postLikes.ts';
import type { Plan } from '../plans/Plan.ts';
import { planFormsOf } from '../plans/PlanForms.ts';
import { plansOf } from '../plans/Plans.ts';
import { planRow } from '../plans/planRow.ts';
import { type Answers, type Call, refuseMissing } from '../world/Call.ts';
import { isFamous } from '../world/isFamous.ts';
import { pageOf } from '../world/paging.ts';
import { Random } from '../world/Random.ts';
import { articlesOf, hasArticles } from './articles.ts';
import type { Expert } from './Expert.ts';
import { recordOf } from './ExpertRecord.ts';
import { expertsOf } from './Experts.ts';
import { articleRow, isSubscribed } from './subscriptions.ts';

/** The titles that the record of each sport has earned an expert. */
function honoursOf(expert: Expert, call: Call) {
  const names = expert.sports.flatMap(sportsId => {
    const record = recordOf(expert, sportsId, call);
    const titles = [
      record.hits(10).count >= 6 && '命中达人',
      record.longestStreak >= 6 && '连红王',
      record.back().percent >= 100 && '回报名家',
    ];
    return titles.flatMap(title => (title ? [(sportsId === 1 ? '足球' : '篮球') + title] : []));
  });
  return names.map((name, i) => ({ cnt: 1, name, style: (i % 3) + 1, type: 1 }));
}

/** The record in each league that the expert writes about, the most frequent first. */
function leaguesOf(expert: Expert, call: Call) {
  const leagues = expert.sports.flatMap(sportsId => {
    const plans = new Map<Plan['matches'][number]['fixture']['league'], Plan[]>();
    for (const plan of plansOf(call.world).ofExpert(expert, sportsId, call.now)) {
      for (const league of new Set(plan.matches.map(({ fixture }) => fixture.league))) {
        plans.set(league, [...(plans.get(league) ?? []), plan]);
      }
    }
    return [...plans].map(([league, written]) => ({ sportsId, league, written }));
  });
  return leagues
    .sort((a, b) => b.written.length - a.written.length)
    .map(({ sportsId, league: { id, name }, written }) => {
      const hits = recordOf(expert, sportsId, call)
        .within(plan => written.includes(plan))
        .hits();
      return {
        sportsId,
        leagueId: id,
        leagueName: name,
        leagueLogo: `/pictures/league/${id}.svg`,
        content: `${written.length}篇`,
        hitRatio: hits.total ? `${Math.floor(hits.percent)}%` : null,
      };
    });
}

const flag = (value: boolean) => (value ? 1 : 0);

export function expertHome(expert: Expert, call: Call) {
  const { user, world, now } = call;
  const random = new Random(world.seed, expert.number, 'crowd');
  const fame = isFamous(world.seed, expert.number) ? 101 : 1;
  const fans = world.accounts.count(({ people }) => people.has(expert.userId));
  return {
    expertId: expert.expertId,
    userId: expert.userId,
    userLogo: expert.logo,
    userName: expert.name,
    introduction: expert.introduction,
    fansCnt: random.between(20, 30_000) * fame + fans,
    focusCnt: random.between(0, 90),
    likeCnt: random.between(0, 99_000) * fame,
    isFocus: flag(Boolean(user?.people.has(expert.userId))),
    isArticle: flag(publishes(expert, newsTypes.article)),
    isVideo: flag(publishes(expert, newsTypes.video)),
    isPost: flag(publishes(expert, newsTypes.post)),
    isFoot: flag(expert.sports.includes(1)),
    isBasket: flag(expert.sports.includes(2)),
    isPlanList: flag(planFormsOf(world).experts.includes(expert)),
    isIdea: flag(hasArticles(expert)),
    isIdeaOpen: flag(hasArticles(expert)),
    isIdeaExpert: flag(isSubscribed(user, expert, now)),
    ideaContent: '订阅后可查看全部精选文章',
    leagueTop: leaguesOf(expert, call).slice(0, 5),
    tagItems: honoursOf(expert, call),
  };
}

/** The page of somebody who writes no plans. */
function userHome(id: string, { user, world, now }: Call) {
  const account = world.accounts.withId(id);
  const { name, logo } = findUser(id, world) ?? refuseMissing('用户不存在');
  const posts = account ? postsOf(world).of(account) : [];
  return {
    userId: id,
    userLogo: logo,
    userName: name,
    fansCnt: world.accounts.count(({ people }) => people.has(id)),
    // An expert is known under two ids.
    focusCnt: [...(account?.people ?? [])].filter(id => expertsOf(world).find(id)?.expertId !== id).length,
    likeCnt: posts.reduce(
      (sum, post) =>
        sum +
        crowdLikes(post, world.seed, now).length +
        world.accounts.count(account => marksOf(account).likes.has(post.id)),
      0,
    ),
    isFocus: flag(Boolean(user?.people.has(id))),
    isPost: flag(posts.length > 0),
  };
}

export const home: Answers = {
  '/user/app-user-home/userInfo'(params, call) {
    const id = params.text('id');
    const expert = expertsOf(call.world).find(id);
    if (!expert) return userHome(id, call);
    // The app says whether it means the user (1) or the expert (2).
    const named = params.integer('type') === 2 ? expert.expertId : expert.userId;
    return named === id ? expertHome(expert, call) : refuseMissing('用户不存在');
  },

  '/user/app-user-home/leagueTopItem'(params, call) {
    const expert = expertsOf(call.world).find(params.text('id'));
    return expert ? leaguesOf(expert, call) : [];
  },

  /** All that somebody has published, the newest first: 1 marks news, 2 a plan, 3 an article for subscribers. */
  '/user/app-user-home/array'(params, call) {
    const { world, now } = call;
    const data = params.object('data');
    const userId = data.textOrNull('userId') ?? '';
    const expert = expertsOf(world).find(userId) ?? expertsOf(world).find(data.textOrNull('expertId'));
    const news = Object.values(newsTypes)
      .flatMap(type => newsBy(expert?.userId ?? userId, type, call))
      .map(item => ({ time: item.publishedAt, type: 1, write: () => newsRow(item, call) as object }));
    if (!expert) return pageOf(params, news).map(({ type, write }) => ({ type, data: write() }));
    const plans = expert.sports
      .flatMap(sportsId => plansOf(world).ofExpert(expert, sportsId, now))
      .map(plan => ({ time: plan.publishedAt, type: 2, write: () => planRow(plan, call) as object }));
    const articles = articlesOf(expert, call).map(article => ({
      time: article.publishedAt,
      type: 3,
      write: () => articleRow(article, call) as object,
    }));
    const all = [...news, ...plans, ...articles].sort((a, b) => b.time - a.time);
    return pageOf(params, all).map(({ type, write }) => ({ type, data: write() }));
  },
};

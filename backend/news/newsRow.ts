import { scoreOf, soccer, sportOf } from '../plans/matches.ts';
import type { Call } from '../world/Call.ts';
import { shortTime } from '../world/calendar.ts';
import { Random } from '../world/Random.ts';
import { type News, newsTypes } from './News.ts';

const previews = ['前瞻', '看点', '对位分析'];
const hopes = ['今晚这场不能错过，你们看好谁？', '首发快出来了，先占个座。', '这对老对手又碰上了，期待！'];
const thoughts = ['看得过瘾！', '结果在意料之中，过程不容易。', '细节决定胜负，复盘明天发。', '这场球值得二刷。'];
const comments = ['分析得很到位', '下半场完全换了一支队', '同意，关键还是防守', '坐等复盘'];

/** Both teams as they are named in their sport, with the score once the match is over. */
function titleOf({ match, publishedAt }: News) {
  const { home, away } = match.fixture;
  const isSoccer = sportOf(match) === soccer;
  const names = [home.name, away.name];
  const score = match.isOver(publishedAt) ? scoreOf(match) : null;
  const middle = score ? (isSoccer ? `${score.home}:${score.away}` : `${score.away}:${score.home}`) : 'vs';
  return (isSoccer ? names : names.reverse()).join(middle);
}

/** What the list of a post or article shows before it is opened. */
function textsOf(news: News, random: Random) {
  const { match, publishedAt, type } = news;
  const { league, home, away } = match.fixture;
  const title = titleOf(news);
  const isOver = match.isOver(publishedAt);
  if (type === newsTypes.post) return { summary: `${title} ${random.pick(isOver ? thoughts : hopes)}` };
  const kind = type === newsTypes.video ? '集锦' : isOver ? '战报' : random.pick(previews);
  return { title: `${league.name}${kind}：${title}`, summary: `${league.name}，${home.name}主场对阵${away.name}。` };
}

/** The pictures of a post: none, the meeting alone, or the badges of all who take part. */
function picturesOf({ match }: News, count: number) {
  const { id, league, home, away } = match.fixture;
  const meeting = `/pictures/meeting/${id}.svg`;
  const badges = [`league/${league.id}`, `crest/${home.id}`, `crest/${away.id}`].map(name => `/pictures/${name}.svg`);
  return [meeting, ...badges].slice(0, count);
}

/** An article, post or video as lists show it. */
export function newsRow(news: News, { world, user }: Call) {
  const { id, type, expert, match, publishedAt } = news;
  const random = new Random(world.seed, id, 'news row');
  const pictures = type === newsTypes.post ? picturesOf(news, random.pick([0, 1, 1, 3, 4])) : picturesOf(news, 1);
  const likes = random.between(0, 200);
  return {
    ...textsOf(news, random),
    id,
    type,
    imgStyle: type === newsTypes.video ? 4 : random.pick([1, 2, 2, 3]),
    imgs: pictures.join() || null,
    imgRatio: pictures.map((_, i) => (i ? '1' : '2.35')).join() || null,
    publicTime: shortTime(publishedAt),
    publicerName: expert.name,
    publisherId: expert.userId,
    logo: expert.logo,
    info: expert.introduction,
    pv: `${random.between(100, 9000)}阅读`,
    video: type === newsTypes.video ? '/video/short.webm' : null,
    commentNum: random.pick([0, 3, 12, 48]),
    commentRecord: type === newsTypes.post && random.chance(0.3) ? { id, comment: random.pick(comments) } : null,
    likeNum: likes + world.accounts.count(account => account.likes.has(id)),
    isLike: user?.likes.has(id) ? 1 : 0,
    focus: user?.people.has(expert.userId) ? 1 : 0,
    h5url: match.fixture.number % 3 ? `https://example.com/news/${id}` : null,
  };
}

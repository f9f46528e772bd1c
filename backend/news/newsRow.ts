import { soccer, sportOf } from '../match/bySport.ts';
import { footballScore } from '../match/footballScore.ts';
import type { Match } from '../match/Match.ts';
import { basketball, football } from '../match/sports.ts';
import { videoOf } from '../video/videoOf.ts';
import type { Call } from '../world/Call.ts';
import { shortTime } from '../world/calendar.ts';
import { isFamous } from '../world/isFamous.ts';
import { Random } from '../world/Random.ts';
import type { World } from '../world/World.ts';
import { hotComment, topComments } from './commentAnswers.ts';
import { marksOf } from './marks.ts';
import type { News, Published } from './News.ts';
import type { UserPost } from './Posts.ts';
import { newsTypes } from './Publication.ts';
import { personOf } from './people.ts';
import { crowdLikes } from './postLikes.ts';

const previews = ['前瞻', '看点', '对位分析'];
const questions = ['谁能笑到最后？', '主场优势能否兑现？', '两队都已没有退路', '首发名单或有惊喜'];
const hopes = ['今晚这场不能错过，你们看好谁？', '首发快出来了，先占个座。', '这对老对手又碰上了，期待！'];
const thoughts = ['看得过瘾！', '结果在意料之中，过程不容易。', '细节决定胜负，复盘明天发。', '这场球值得二刷。'];

/** Videos of a match: in football some stand upright. */
function videosOf(match: Match) {
  const clip = videoOf(match, 'clip');
  return [clip, clip, clip, sportOf(match) === soccer ? '/video/tall.webm' : clip];
}

/** Both teams as they are named in their sport, with the score once the match is over. */
export function titleOf({ match, publishedAt }: Pick<News, 'match' | 'publishedAt'>) {
  const { home, away } = match.fixture;
  const isSoccer = sportOf(match) === soccer;
  const names = [home.name, away.name];
  const score = match.isOver(publishedAt) ? finalScoreOf(match) : null;
  const order = <T>(sides: readonly T[]) => (isSoccer ? sides : sides.toReversed());
  return order(names).join(score ? order(score).join(':') : 'vs');
}

/** The score after extra time, too. */
const finalScoreOf = (match: Match) => (sportOf(match) === soccer ? football : basketball).scoreOf(match.fixture);

/** What the match has come to, in a few words. */
function outcomeOf(match: Match) {
  const { fixture } = match;
  const isSoccer = sportOf(match) === soccer;
  if (isSoccer && footballScore(fixture).shootOut) {
    return `${(football.homeWins(fixture) ? fixture.home : fixture.away).name}点球大战胜出`;
  }
  const [home, away] = finalScoreOf(match);
  if (home === away) return '两队握手言和';
  const winner = (home > away ? fixture.home : fixture.away).name;
  const lead = Math.abs(home - away);
  const [narrow, wide] = isSoccer ? [1, 3] : [5, 15];
  return `${winner}${lead <= narrow ? '险胜' : lead >= wide ? '大胜' : '取胜'}`;
}

const randomOf = ({ id }: Published, { seed }: World) => new Random(seed, id, 'news row');

/** The title of an article or video, without the rest of its row. */
export const headlineOf = (news: News, world: World) => textsOf(news, randomOf(news, world)).title;

/** What the list of a post or article shows before it is opened. */
function textsOf(news: News, random: Random) {
  const { match, publishedAt, type } = news;
  const { league, home, away } = match.fixture;
  const title = titleOf(news);
  const isOver = match.isOver(publishedAt);
  if (type === newsTypes.post) return { summary: `${title} ${random.pick(isOver ? thoughts : hopes)}` };
  const kind = type === newsTypes.video ? '集锦' : isOver ? '战报' : random.pick(previews);
  const more = random.chance(0.5) ? `，${isOver ? outcomeOf(match) : random.pick(questions)}` : '';
  return {
    title: `${league.name}${kind}：${title}${more}`,
    summary: `${league.name}，${home.name}主场对阵${away.name}。`,
  };
}

/** The pictures of a post: the meeting or a photo alone, or several photos, in one post too many for its page. */
function picturesOf({ match, type }: News, random: Random) {
  const { id, home, away, league } = match.fixture;
  const meeting = { address: `/pictures/${type === newsTypes.video ? 'video' : 'meeting'}/${id}.svg`, ratio: '2.35' };
  if (type !== newsTypes.post) return [meeting];
  const square = (kind: string, of = id) => ({ address: `/pictures/${kind}/${of}.svg`, ratio: '1' });
  const [scarf, ticket, shirt] = [square('scarf'), square('ticket'), square('shirt')];
  const [seat, ball] = [square('seat'), square('ball')];
  const badges = [square('crest', home.id), square('crest', away.id), square('league', league.id)];
  const upright = { address: `/pictures/upright/${id}.svg`, ratio: '0.72' };
  return random.pick([
    [],
    [meeting],
    [meeting],
    [shirt],
    [upright],
    [ticket, seat, scarf],
    [seat, shirt, ball, ticket, scarf],
    [scarf, ticket, ball, shirt, seat, ...badges, upright, meeting],
  ]);
}

function ownFields(news: News, random: Random) {
  const { id, type, match, publisher } = news;
  const fame = isFamous(match.fixture.seed, id) ? 1009 : 1;
  const texts = textsOf(news, random);
  const pictures = picturesOf(news, random);
  return {
    ...texts,
    imgStyle: type === newsTypes.video ? 4 : random.pick([1, 2, 2, 3]),
    imgs: pictures.map(({ address }) => address).join() || null,
    imgRatio: pictures.map(({ ratio }) => ratio).join() || null,
    info: publisher.introduction,
    pv: `${random.between(100, 9000) * fame}阅读`,
    video: type === newsTypes.video ? random.pick(videosOf(match)) : null,
    likeNum: random.between(0, 200) * fame,
  };
}

const postFields = (post: UserPost, { world, now }: Call) => ({
  summary: post.content,
  imgStyle: 1,
  imgs: post.pictures.join() || null,
  likeNum: crowdLikes(post, world.seed, now).length,
});

/** An article, post or video as lists show it. */
export function newsRow(news: Published, call: Call) {
  const { world, user } = call;
  const { id, type, publishedAt, publisher } = news;
  const { userId, name, logo } = personOf(publisher);
  const marks = user && marksOf(user);
  const fields = 'match' in news ? ownFields(news, randomOf(news, world)) : postFields(news, call);
  return {
    ...fields,
    id,
    type,
    h5url: `https://example.com/news/${id}`,
    publicTime: shortTime(publishedAt),
    publicerName: name,
    publisherId: userId,
    logo,
    top: 0,
    commentNum: topComments(news, call).length,
    commentRecord: type === newsTypes.post ? hotComment(news, call) : null,
    likeNum: fields.likeNum + world.accounts.count(account => marksOf(account).likes.has(id)),
    isLike: marks?.likes.has(id) ? 1 : 0,
    isRead: marks?.read.has(id) ? 1 : 0,
    collectId: marks?.collected.has(id) ? 1 : 0,
    focus: user?.people.has(userId) ? 1 : 0,
  };
}

import { soccer, sportOf } from '../match/bySport.ts';
import type { Match } from '../match/Match.ts';
import { minute } from '../world/calendar.ts';
import { towns } from '../world/names.ts';
import { Random } from '../world/Random.ts';
import type { Comment } from './Comments.ts';
import { opinions, remarks, removedText, replies } from './commentTexts.ts';
import type { Published } from './News.ts';
import { pickReader } from './people.ts';

/** Now and then a comment starts a long quarrel. */
const quarrel = 120;

/** How many comments have ids of their own. */
export const crowdSize = 900;

const places = towns.home;

/** What can be said of a match at a time. While it is played, nobody looks forward or back. */
function textsOn(match: Match, time: number) {
  const { before, after } = opinions[sportOf(match) === soccer ? 'football' : 'basketball'];
  return match.isOver(time) ? after : match.hasBegun(time) ? remarks : before;
}

/** What readers say about something published, in the days after it. */
export function crowdComments(news: Published, seed: number): Comment[] {
  const random = new Random(seed, news.id, 'comments');
  const comments: Comment[] = [];

  function write(text: string, time: number, answered: Comment | null): Comment {
    const isRemoved = random.chance(0.04);
    const comment = {
      id: news.id * 1000 + comments.length,
      newsId: news.id,
      originId: answered && (answered.originId ?? answered.id),
      answered,
      writer: pickReader(random, seed),
      text: isRemoved ? removedText : text,
      place: random.pick(places),
      time,
      likes: Math.floor(400 * random.next() ** 6),
      verdict: isRemoved ? 2 : 1,
    };
    comments.push(comment);
    return comment;
  }
  /** Most say something soon. */
  const later = (time: number, minutes: number) => time + Math.ceil(minutes * random.next() ** 3) * minute;

  const count = random.pick([0, 0, 2, 5, 12, 26, 48]);
  for (let i = 0; i < count; i++) {
    const time = later(news.publishedAt, 900);
    const match = 'match' in news && random.chance(0.7) ? news.match : null;
    const first = write(random.pick(match ? textsOn(match, time) : remarks), time, null);
    const answers = i === 0 && random.chance(0.15) ? quarrel : random.pick([0, 0, 0, 1, 3]);
    let last = first;
    for (let j = 0; j < answers; j++) {
      last = write(random.pick(replies), later(last.time, 20), random.chance(0.5) ? first : last);
    }
  }
  return comments;
}

import { basketballScore } from '../match/basketballScore.ts';
import { periodName } from '../match/basketballText.ts';
import { fixturesOf, sportOf } from '../match/bySport.ts';
import { FootballMatch } from '../match/FootballMatch.ts';
import { goalKinds } from '../match/footballCourse.ts';
import { pastMeetings } from '../match/histories.ts';
import type { Match } from '../match/Match.ts';
import { logoOf } from '../match/sharedFields.ts';
import { writePlace } from '../match/writePlace.ts';
import { shortTime, writeTime } from '../world/calendar.ts';
import { towns } from '../world/names.ts';
import { Random } from '../world/Random.ts';
import type { World } from '../world/World.ts';
import type { News } from './News.ts';
import { titleOf } from './newsRow.ts';
import { newsTypes } from './Publication.ts';

// What stands in an article beyond its row. Editors paste from everywhere, so its HTML is as untidy as theirs.

const openings = {
  before: [
    '球迷们期待已久的较量即将到来，两队都在全力备战。',
    '两队主帅都表示，这是本赛季最重要的一战。',
    '门票早已售罄，球迷们都在等待开场。',
  ],
  after: [
    '球迷们期待已久的较量终于到来，两队都拿出了最强阵容。',
    '赛前两队主帅都表示，这是本赛季最重要的一战。',
    '看台座无虚席，气氛从热身开始就十分热烈。',
  ],
};
const closings = [
  '接下来两队都将面临密集赛程，体能和轮换将成为关键。',
  '无论结果如何，这样的比赛都值得反复回味。',
  '更多数据与赛后采访，请关注后续报道。',
];

const paragraph = (text: string) => `<p>${text}</p>`;

/** A link that the app follows: a jump in Base64, as the editors' tool writes it. */
const link = (text: string, path: string, args: unknown) =>
  `<a href="${Buffer.from(JSON.stringify({ path, arguments: args })).toString('base64')}">${text}</a>`;

const matchLink = (match: Match, text: string) =>
  link(text, match instanceof FootballMatch ? '/soccer/detail' : '/basket/detail', match.fixture.id);

function preview(match: Match, publishedAt: number, world: World) {
  const { home, away, league, kickOff } = match.fixture;
  const places = [home, away].flatMap(team => {
    const place = writePlace(match, team, publishedAt);
    return place ? `${team.name}${place}。` : [];
  });
  const meetings = pastMeetings(fixturesOf(world, sportOf(match)), home, away, publishedAt, 4).map(
    past => `${writeTime(past.fixture.kickOff).slice(0, 10)} ${matchLink(past, titleOf({ match: past, publishedAt }))}`,
  );
  return [
    `${league.name}将于${shortTime(kickOff)}迎来一场焦点战，${home.name}坐镇主场迎战${away.name}。`,
    ...places,
    ...(meetings.length ? [`两队近期交手：<br>${meetings.join('<br>')}`] : ['两队此前没有交手记录。']),
  ];
}

function footballReport(match: FootballMatch, publishedAt: number) {
  const { home, away } = match.fixture;
  const score = [0, 0];
  const goals = match
    .events(publishedAt)
    .filter(({ kind }) => goalKinds.includes(kind))
    .map(({ isHome, time, player }) => {
      score[isHome]! += 1;
      const [guests, hosts] = score as [number, number];
      return `第${time}分钟，${(isHome ? home : away).name}取得进球，${player.name}改写比分，场上比分${hosts}:${guests}。`;
    });
  return goals.length ? goals : ['两队互有攻守，但谁也没能攻破对方球门，最终互交白卷。'];
}

function basketballReport({ fixture }: Match) {
  let [home, away] = [0, 0];
  return basketballScore(fixture).map(([homePoints, awayPoints], i) => {
    home += homePoints;
    away += awayPoints;
    const leader = home === away ? '双方战平' : `${(home > away ? fixture.home : fixture.away).name}领先`;
    return `${periodName(fixture, i)}战罢，${fixture.away.name}与${fixture.home.name}的比分为${away}:${home}，${leader}。`;
  });
}

function contentOf({ match, publishedAt }: News, random: Random, world: World) {
  const { id, home, away } = match.fixture;
  const isOver = match.isOver(publishedAt);
  const told = !isOver
    ? preview(match, publishedAt, world)
    : match instanceof FootballMatch
      ? footballReport(match, publishedAt)
      : basketballReport(match);
  const [first, ...others] = told;
  return [
    `<div class="content">${paragraph(random.pick(openings[isOver ? 'after' : 'before']))}</div>`,
    // A picture in the middle of a paragraph.
    `<p>${first}<img src="/pictures/meeting/${id}.svg" alt="${home.name}对阵${away.name}"></p>`,
    '<p>&nbsp;</p>',
    ...others.map(paragraph),
    random.chance(0.4) ? `<p><span class="img"><img src=" /pictures/upright/${id}.svg"/></span></p>` : '',
    paragraph(random.pick(closings)),
  ].join('\n');
}

/** Leads to the match, its league and its teams. */
function linksOf({ fixture: { id, league, home, away } }: Match) {
  const teams = [home, away];
  return [
    { type: 1, extId: id, name: teams.map(({ name }) => name).join(), logo: teams.map(logoOf).join() },
    { type: 2, extId: league.id, name: league.name, logo: `/pictures/league/${league.id}.svg` },
    ...teams.map(team => ({ type: 3, extId: team.id, name: team.name, logo: logoOf(team) })),
  ];
}

/** What the page of an article, post or video tells beyond its row. Links and plans are for football alone. */
export function articleFields(news: News, summary: string, world: World) {
  const { id, type, match, publisher } = news;
  const random = new Random(world.seed, id, 'article');
  const isFootball = match instanceof FootballMatch;
  if (type === newsTypes.post) return { content: summary };
  return {
    content: type === newsTypes.video ? paragraph(summary) : contentOf(news, random, world),
    hrefList: isFootball && random.chance(0.8) ? linksOf(match) : null,
    topMatchId: isFootball && random.chance(0.7) ? match.fixture.id : 0,
    media: random.chance(0.4) ? `${random.pick(towns.home)}体育报` : null,
    disclaimer: random.chance(0.8) ? `声明：本文仅代表作者${publisher.name}的个人观点，不构成任何建议。` : null,
  };
}

import type { BasketballMatch } from '../match/BasketballMatch.ts';
import { fixturesOf, soccer, sportOf } from '../match/bySport.ts';
import type { FootballMatch } from '../match/FootballMatch.ts';
import { pastMeetings } from '../match/histories.ts';
import type { Fixture } from '../match/Match.ts';
import { intelligenceOn } from '../match/sharedFields.ts';
import { type Call, Refusal } from '../world/Call.ts';
import { Random } from '../world/Random.ts';
import { formIn, writeForm } from './form.ts';
import { linesOf, notesOnSide, percent } from './notesOnSide.ts';

/** How much is written about the matches that have a report, in turn. */
const extents = ['full', 'full', 'full', 'unsure', 'short', 'short'] as const;

/** How much is written about a match. */
export const extentOf = (fixture: Fixture) =>
  intelligenceOn(fixture) ? extents[Math.floor(fixture.number / 4) % extents.length]! : 'none';

/** What is known of a match beforehand. It follows from what the other tabs of its page show. */
export function remark(match: FootballMatch | BasketballMatch, { world, now }: Call) {
  const { id, seed, kickOff, home, away, homeChance, league } = match.fixture;
  const extent = extentOf(match.fixture);
  if (extent === 'none') throw new Refusal(404, '暂无情报');

  const time = Math.min(now, kickOff);
  const [guestNotes, homeNotes] = [notesOnSide(match, 0, world, time), notesOnSide(match, 1, world, time)];
  const fixtures = fixturesOf(world, sportOf(match));
  const meetings = pastMeetings(fixtures, home, away, time, 6);
  const met =
    meetings.length > 0 && `两队近${meetings.length}次交锋，主队${writeForm(formIn(meetings, home, fixtures))}`;
  const short = {
    matchId: id,
    homeNews: homeNotes.news,
    guestNews: guestNotes.news,
    neutrality: linesOf(met, `${league.name}的较量，双方都不容有失`),
  };
  if (extent === 'short') return short;

  const isHomeBetter = homeChance >= 0.5;
  const favourite = isHomeBetter ? home : away;
  return {
    ...short,
    homeAnalysis: homeNotes.analysis,
    guestAnalysis: guestNotes.analysis,
    homeInjury: homeNotes.injury,
    guestInjury: guestNotes.injury,
    injuryAnalysis: linesOf(
      homeNotes.injury && `${home.name}有球员缺阵，轮换阵容面临考验`,
      guestNotes.injury && `${away.name}的替补球员将获得机会`,
    ),
    homeFavourable: homeNotes.favourable,
    guestFavourable: guestNotes.favourable,
    homeUnFavourable: homeNotes.unFavourable,
    guestUnFavourable: guestNotes.unFavourable,
    matchData: linesOf(met, `赛前模型给出主队${percent(homeChance)}的胜算`),
    matchForecast: `${favourite.name}赢面更大，但需留意临场阵容的变化`,
    ...(sportOf(match) === soccer && predict()),
  };

  function predict() {
    const goals = new Random(seed, id, 'remark').between(1, 3);
    const isSure = extent === 'full';
    return {
      homeScore: String(isHomeBetter ? goals : 0),
      guestScore: String(isHomeBetter ? 0 : goals),
      // Without a pick the app leaves the line out, but not when it lacks the text.
      confident: isSure ? (isHomeBetter ? '主胜' : '客胜') : '',
      stars: isSure ? Math.min(5, 3 + Math.round(Math.abs(homeChance - 0.5) * 8)) : null,
      vsInfo: `赛前模型更看好${favourite.name}，胜算约为${percent(Math.max(homeChance, 1 - homeChance))}。\n若首发阵容如期出场，有望拿下本场比赛。`,
    };
  }
}

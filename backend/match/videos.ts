/*
 * Answers which live sources a match has and what a single expert's room shows. The list joins the
 * rooms of the experts who host the match with a fixed set of channels, and is refused unless the
 * match is on air. A room is then looked up by expert and match together.
 */
import { expertsOf } from '../experts/Experts.ts';
import { listRow } from '../plans/badges.ts';
import { plansOf } from '../plans/Plans.ts';
import { nameOf } from '../plans/texts.ts';
import { videoOf } from '../video/videoOf.ts';
import { type Answers, type Call, Refusal } from '../world/Call.ts';
import { minute } from '../world/calendar.ts';
import { findMatch, sportOf } from './bySport.ts';
import type { Match } from './Match.ts';

/** Broadcasts begin a little before the match. */
const before = 15 * minute;

/** Whether a match with live video shows it now. */
export const isOnAir = (match: Match, { world, now }: Call) =>
  now >= match.fixture.kickOff - before && !match.isOver(now) && listRow(match, world, now).video === 1;

/** What there is beside the rooms of experts: streams and web pages, not all of which may or can be played. */
const channelsOf = (match: Match) => [
  { name: '官网直播', vformat: 'URL', copyright: 0, url: 'https://example.com/live' },
  { name: '体育频道', vformat: 'MP4', copyright: 1, url: videoOf(match, 'live') },
  { name: '高清直播', vformat: 'MP4', copyright: 0, url: videoOf(match, 'live') },
  { name: '现场信号', vformat: 'MP4', copyright: 0, url: videoOf(match, 'short') },
  { name: '备用线路', vformat: 'FLV', copyright: 0, url: '/video/backup.flv' },
];

/** The live video of both sports. */
export const videos: Answers = {
  '/info/info-video-do/list'(params, call) {
    const matchId = params.integer('matchId');
    const match = findMatch(call.world, matchId);
    // An unknown match gets the same refusal as one that is not on air.
    if (!match || !isOnAir(match, call)) throw new Refusal(1001, '直播暂未开始');
    // Every room of a match carries the match's id as its roomId, so only expertId tells them
    // apart.
    const rooms = plansOf(call.world)
      .hostsOf(match)
      .map(({ expertId, name }) => ({
        name: `${name}的直播间`,
        expertId,
        roomId: matchId,
        copyright: 0,
      }));
    // Numbered after joining, so rooms come first: with two rooms, the channels get 2 to 6.
    return [...rooms, ...channelsOf(match)].map((source, sort) => ({ ...source, matchId, sort }));
  },

  '/plan/app-live/room'(params, { world, now }) {
    const expert = expertsOf(world).find(params.text('expertId'));
    const match = findMatch(world, params.integer('liveId'));
    // Only the end of the match closes a room. Unlike the list, this does not wait for the 15
    // minutes before kick-off or ask whether the match has video.
    if (!expert || !match || !plansOf(world).hostsOf(match).includes(expert) || match.isOver(now)) {
      throw new Refusal(404, '直播间不存在');
    }
    const { id } = match.fixture;
    return {
      expertId: expert.expertId,
      expertLogo: expert.logo,
      expertName: expert.name,
      matchId: id,
      sportsId: sportOf(match),
      title: nameOf(match, ' VS '),
      url: videoOf(match, 'live'),
    };
  },
};

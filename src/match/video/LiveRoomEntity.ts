import { integer, record, text } from '../../core/record';

/** What plays: the live room of an expert, or a stream without one. */
export class LiveRoomEntity extends record({
  expertId: text,
  expertLogo: text,
  expertName: text,
  hot: integer,
  image: text,
  matchId: integer,
  matchTime: text,
  message: text,
  sportsId: integer,
  status: integer,
  title: text,
  url: text,
}) {}

import { listOf, real, record, text } from '../../core/record';

export class AiRadarAxisEntity extends record({
  name: text,
  /** As a part of one: 0.57 stands for 57%. */
  rate: real,
}) {}

/** What a model takes its verdict on a match from. */
export class AiRadarModelEntity extends record({
  aiIndex: text,
  aiIndexName: text,
  desc: text,
  guestName: text,
  guestScore: text,
  homeName: text,
  homeScore: text,
  list: listOf(AiRadarAxisEntity),
  name: text,
  option: text,
}) {}

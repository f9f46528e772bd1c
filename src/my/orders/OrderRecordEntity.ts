import { AiOrderRecordEntity } from '../../ai/AiOrderRecordEntity';
import { integer, listOf, real, record, text } from '../../core/record';

class OrderPlayResultEntity extends record({
  code: text,
  name: text,
  /** 1 when it came true. */
  win: integer,
}) {}

/** A match of an order, and what was picked for it. */
export class OrderMatchEntity extends record({
  matchId: integer,
  matchInfo: text,
  playInfoList: listOf(OrderPlayResultEntity),
  playType: integer,
  playTypeName: text,
}) {}

export class OrderStageEntity extends record({ matchList: listOf(OrderMatchEntity), stage: integer }) {}

/** Something that the user has bought. */
export class OrderRecordEntity extends record({
  /** The offer that it was sold with. */
  activityId: integer,
  activityName: text,
  couponIds: text,
  couponInfo1: text,
  couponInfo2: text,
  createTime: text,
  /** Whom or what it was bought from: an expert, or the number of an AI model. */
  expertId: text,
  expertLogo: text,
  expertName: text,
  /** What was paid, in coins. */
  gold: real,
  id: text,
  info: text,
  matchInfo: text,
  planId: integer,
  planStatus: text,
  playInfo: text,
  playType: integer,
  price: real,
  sportsId: integer,
  /** 1 when it is done, 2 when the coins have come back. */
  status: integer,
  matchList: listOf(OrderMatchEntity),
  isVip: integer,
  /** How long it is open; "0天" for a single piece. */
  days: text,
  issue: integer,
  issueId: integer,
  issueState: integer,
  stageList: listOf(OrderStageEntity),
  content: AiOrderRecordEntity,
}) {}

type Row = Readonly<Record<string, unknown>>;

/** An order of a plan form, which names its state in another way. */
export class PlanFormOrderEntity extends OrderRecordEntity {
  constructor(json: unknown) {
    const { state = null } = json as Row;
    super({ ...(json as Row), status: state });
  }
}

/** An order of anything that is open for some days: it says in its own way what was bought. */
export class FeatureOrderEntity extends OrderRecordEntity {
  constructor(json: unknown) {
    const { tagKey = null, tagLogo = null, title = null } = json as Row;
    super({ ...(json as Row), expertId: tagKey, expertLogo: tagLogo, expertName: title });
  }
}

import { integer, listOf, record, text } from '../../core/record';
import { toInt } from '../../core/text';

/** What both sides have of one statistic. */
class TechnicDetail extends record({ homeData: text, guestData: text, technicCn: text, kind: integer }) {
  /** Whole numbers, also of percentages; null for anything else. */
  get homeInt() {
    return toInt(this.homeData?.replaceAll('%', ''));
  }

  get guestInt() {
    return toInt(this.guestData?.replaceAll('%', ''));
  }

  get isHasData() {
    return (this.homeInt ?? 0) > 0 || (this.guestInt ?? 0) > 0;
  }
}

/** Statistics under a title. */
class TechnicDetail1 extends record({ title: text, technicDetail: listOf(TechnicDetail) }) {
  get isNoData() {
    return !this.technicDetail?.some(row => row.isHasData);
  }
}

/** The statistics of a match: all in groups, and the most important ones. */
export class ZqTechnicEntity extends record({
  source: integer,
  matchId: integer,
  homeColor: text,
  guestColor: text,
  technicDetail: listOf(TechnicDetail1),
  topDetail: listOf(TechnicDetail),
}) {
  /** Whether no statistic has a number on both sides. */
  get isTechEmpty() {
    const rows = this.technicDetail?.flatMap(group => group.technicDetail ?? []);
    return !rows?.some(row => row.homeInt !== null && row.guestInt !== null);
  }
}

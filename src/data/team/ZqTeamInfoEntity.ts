import { integer, listOf, named, record, text } from '../../core/record';
import { hasValue } from '../../core/text';
import { factsOf, type TeamProfile } from './TeamProfile';

export class ZqTeamHonorEntity extends record({ leagueName: text, season: listOf(text), size: integer }) {}

export class ZqTeamRecentMatchEntity extends record({
  guestId: integer,
  guestLogo: text,
  guestName: text,
  guestScore90: integer,
  homeId: integer,
  homeLogo: text,
  homeName: text,
  homeScore90: integer,
  leagueName: text,
  matchTime: text,
  /** For the team: 3 if it has won, 1 if nobody has, and 0 if it has lost. */
  resultStatus: integer,
  rounds: text,
}) {}

const results: Readonly<Record<number, string>> = { 3: '胜', 1: '平', 0: '负' };

/** What is known of a football team. */
export class ZqTeamInfoEntity
  extends record({
    age: text,
    currentSeason: text,
    foundingDate: text,
    honor: text,
    honours: named('honorView', listOf(ZqTeamHonorEntity)),
    introduce: text,
    isFocus: integer,
    leagueName: text,
    logo: text,
    matchResult: listOf(ZqTeamRecentMatchEntity),
    name: named('nameChs', text),
    nameChsShort: text,
    nameEn: text,
    national: text,
    price: text,
    rank: text,
    sourceTeamId: integer,
    /** "1" or "2" for the team of a nation. */
    type: text,
    countryCn: text,
    areaCn: text,
    gymCn: text,
    capacity: text,
    website: text,
    addrCn: text,
    rankedIn: named('rankLeagueName', text),
    rankName: text,
    matchResultLast: listOf(ZqTeamRecentMatchEntity),
  })
  implements TeamProfile
{
  get form() {
    return (this.matchResultLast ?? []).flatMap(({ resultStatus }) => results[resultStatus ?? -1] ?? []).join(' ');
  }

  get facts() {
    const seats = this.capacity ? `·可容纳${this.capacity}人` : '';
    return factsOf({
      成立时间: this.foundingDate,
      所在地区: this.countryCn || this.areaCn,
      球队主场: this.gymCn && this.gymCn + seats,
      球队地址: this.addrCn,
      球队网址: this.website,
    });
  }

  get isEmpty() {
    return !this.facts.length && !this.honours && !hasValue(this.introduce);
  }

  get isNation() {
    return this.type === '1' || this.type === '2';
  }
}

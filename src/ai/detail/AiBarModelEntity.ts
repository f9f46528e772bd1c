import { integer, listOf, real, record, text } from '../../core/record';
import { hasValue } from '../../core/text';

/** How much speaks for something. */
export class AiBarItemEntity extends record({
  cnt: text,
  name: text,
  /** As a part of one. */
  ratio: real,
}) {}

class Od extends record({ s: text, p: text, f: text }) {}

/** What a source expects, and how sure it is. */
class Option extends record({ od: Od, cnt: real }) {}

class Suggest extends record({ asia: Option, europe: Option, trader: Option }) {}

const sources = { asia: '亚洲权威', europe: '欧洲权威', trader: '信心助力' } as const;

/** The verdict of a model on a match, by outcome or by source. */
export class AiBarModelEntity extends record({
  all: integer,
  desc: text,
  guestName: text,
  guestScore: text,
  homeName: text,
  homeScore: text,
  itemInfo: listOf(AiBarItemEntity),
  name: text,
  suggest: integer,
  /** Such as "主胜". */
  option: listOf(text),
  level: integer,
  info: Suggest,
}) {
  /** What each source expects. */
  get sources() {
    return Object.entries(sources).flatMap(([source, name]) => {
      const option = this.info?.[source as keyof typeof sources];
      if (!option) return [];
      const { s = null, p = null, f = null } = option.od ?? {};
      return new AiBarItemEntity({ name, cnt: [s, p, f].filter(hasValue).join(' '), ratio: option.cnt ?? 0 });
    });
  }
}

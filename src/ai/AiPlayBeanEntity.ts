import { integer, record, text } from '../core/record';

const colors: Readonly<Record<string, string>> = {
  s: '#e0402d',
  sp: '#f1a003',
  p: '#2766d6',
  pf: '#acc801',
  f: '#29a878',
};

/** How many experts expect an outcome. */
export class AiCountTypeEntity extends record({ total: integer, typeName: text, type: text }) {
  get color() {
    return (this.total && colors[this.type ?? '']) || '#cccccc';
  }
}

/** The outcomes from win to loss, two of them joined in between. */
export class AiChangeCntEntity extends record({
  p: AiCountTypeEntity,
  s: AiCountTypeEntity,
  pf: AiCountTypeEntity,
  f: AiCountTypeEntity,
  sp: AiCountTypeEntity,
}) {
  get values() {
    return [this.s, this.sp, this.p, this.pf, this.f];
  }
}

/** What experts expect of a match in one kind of play. */
export class AiPlayBeanEntity extends record({
  changeCnt: AiChangeCntEntity,
  /** 1001 for the result, 1002 for the one with a handicap. */
  playType: integer,
  line: text,
  playTypeName: text,
}) {}

import { rowsOf } from '../../core/readRows';
import { listOf, record, text } from '../../core/record';
import { DayTabEntity } from '../../kit/days/DayTabEntity';
import { AiComboEntity, type AiPiece } from '../AiComboEntity';
import { AiMatchEntity } from '../AiMatchEntity';

const shared = {
  dayList: listOf(DayTabEntity),
  leftText: text,
  rightText: text,
  info: text,
  logo: text,
  name: text,
};

/** A day of a model: what it says about the matches. */
export class AiModelDataEntity extends record({ ...shared, matchList: rowsOf(AiMatchEntity) }) {
  get pieces(): readonly AiPiece[] {
    return this.matchList ?? [];
  }
}

/** A day of the model that combines matches. */
export class AiComboListEntity extends record({ ...shared, detailItems: rowsOf(AiComboEntity) }) {
  get pieces(): readonly AiPiece[] {
    return this.detailItems ?? [];
  }
}

export type AiDayData = AiModelDataEntity | AiComboListEntity;

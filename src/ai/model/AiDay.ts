import { action, computed, observable } from 'mobx';
import { container } from '../../core/Container';
import { Failure } from '../../core/Failure';
import { Day } from '../../kit/days/DayStrip';
import { WheelPicker } from '../../kit/sheet/WheelPicker';
import type { AiPiece } from '../AiComboEntity';
import type { AiMatchEntity } from '../AiMatchEntity';
import type { AiPlace } from '../AiPlace';
import type { AiDayData } from './AiModelDataEntity';
import { allMatches, matchTypes } from './matchTypes';

/** What a model says about a day, reduced to the kind of matches that the user has chosen. */
export class AiDay extends Day<AiDayData> implements AiPlace {
  /** The place of the chosen kind among those on offer. */
  @observable private accessor typeIndex = 0;

  get #pieces() {
    return this.load.value?.pieces ?? [];
  }

  get count() {
    return this.#pieces.length;
  }

  @computed private get types() {
    const pieces = this.#pieces;
    const firstLevel = container.tryFind('LeagueCacheService')?.zqOneLevelIds ?? [];
    return matchTypes(firstLevel).filter(type => type.isOffered(pieces));
  }

  /** After a reload there may be fewer on offer. */
  get type() {
    return this.types[this.typeIndex] ?? allMatches;
  }

  @computed get shown() {
    const { type } = this;
    return type === allMatches ? this.#pieces : this.#pieces.filter(({ picks }) => picks.some(type.has));
  }

  ticketName = (match: AiMatchEntity) => this.type.numberOf(match) ?? '';

  async chooseType() {
    const names = this.types.map(({ name }) => name);
    const index = await WheelPicker.show(names, names.indexOf(this.type.name), '选择比赛类型');
    if (index !== undefined) this.#choose(index);
  }

  @action #choose(index: number) {
    this.typeIndex = index;
  }

  async reloadPiece(id: AiPiece['id']) {
    if (!(await this.load.reload())) return new Failure();
    return this.#pieces.find(piece => piece.id === id);
  }
}

import { action, observable } from 'mobx';
import type { Loaded } from '../../../core/Loaded';
import type { ChannelAreaEntity } from '../ChannelAreaEntity';

const firstArea = '欧洲';

/** Where the user looks among all leagues of a sport. */
export class LeagueBrowserController {
  @observable private accessor areaName: string | null = firstArea;
  /** The place of the country that stands at the top. */
  @observable accessor countryIndex = 0;

  constructor(readonly areas: Loaded<readonly ChannelAreaEntity[]>) {}

  get area() {
    const areas = this.areas.value ?? [];
    return areas.find(({ area }) => area === this.areaName) ?? areas[0];
  }

  get countries() {
    return this.area?.list ?? [];
  }

  @action showArea({ area }: ChannelAreaEntity) {
    this.areaName = area;
    this.countryIndex = 0;
  }

  @action markCountry(index: number) {
    this.countryIndex = index;
  }
}

import { addDays } from 'date-fns';
import { computed } from 'mobx';
import { container } from '../../core/Container';
import { readTime, storedTime } from '../../core/DateFormatUtils';
import { object } from '../../core/record';
import { doJump } from '../../kit/jump';
import { json, stored } from '../../platform/stored';
import { place } from '../navigation/place';

/** From when on the ad of each bottom tab may show again. */
const closed = stored({ floatAds: json(object) });

/** The small ad that the server may lay over a page. */
class FloatAd {
  @computed get current() {
    const ad = container.find('AppResourceService').floatAds.find(({ button }) => button === place.route);
    return ad && mayShow(place.route) ? ad : null;
  }

  /** Keeps the ads of this page away for a day. */
  close() {
    closed.floatAds = { ...closed.floatAds, [place.route]: storedTime(addDays(new Date(), 1)) };
  }

  open() {
    if (this.current?.href) doJump(this.current.href);
  }
}

/** A time that can't be read keeps nothing away. */
const mayShow = (route: string) => !(readTime(String(closed.floatAds?.[route])).getTime() >= Date.now());

export const floatAd = new FloatAd();

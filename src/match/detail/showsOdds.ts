import { AppConfig } from '../../resources/AppConfig';
import { FeatureSwitches } from '../../resources/FeatureSwitches';

/** Whether the pages of matches may show odds. */
export const showsOdds = () => AppConfig.current.showOdds && FeatureSwitches.matchDetailOdds;

import { footballOdds } from './footballOdds';
import { OddsTab } from './OddsTab';

/** The tab 指数 of a football match. */
export default function ZqOddsView() {
  return <OddsTab sport={footballOdds} />;
}

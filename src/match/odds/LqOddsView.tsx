import { basketballOdds } from './basketballOdds';
import { OddsTab } from './OddsTab';

/** The tab 指数 of a basketball match. */
export default function LqOddsView() {
  return <OddsTab sport={basketballOdds} />;
}

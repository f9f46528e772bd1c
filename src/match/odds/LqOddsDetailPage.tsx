import { basketballOdds } from './basketballOdds';
import { type OddsDetailArgs, OddsDetailPage } from './OddsDetailPage';

/** The history of a company's odds for a basketball match. */
export default function LqOddsDetailPage({ args }: { args: OddsDetailArgs }) {
  return <OddsDetailPage sport={basketballOdds} args={args} />;
}

import { footballOdds } from './footballOdds';
import { type OddsDetailArgs, OddsDetailPage } from './OddsDetailPage';

/** The history of a company's odds for a football match. */
export default function ZqOddsDetailPage({ args }: { args: OddsDetailArgs }) {
  return <OddsDetailPage sport={footballOdds} args={args} />;
}

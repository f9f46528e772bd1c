import { LineupPage } from './LineupPage';

/** The tab 伤禁 of a football match: who is missing, and who could step in. */
export default function ZqInjuryView() {
  return <LineupPage missingIn={({ lineups }) => lineups.value?.[1] ?? null} />;
}

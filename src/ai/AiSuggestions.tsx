import type { AiMatchEntity } from './AiMatchEntity';

/** The options that a model suggests for a match, in a row that its parent makes. What has come true is red. */
export const AiSuggestions = ({ match: { aiOption } }: { match: AiMatchEntity }) =>
  aiOption?.map(
    ({ option, odds, hit }) =>
      option &&
      odds && (
        <span key={option} className={hit ? 'text-brand' : ''}>
          {option} {odds.replaceAll('指数', '')}
        </span>
      ),
  );

import type { AiOptionEntity } from '../AiMatchEntity';

/** The outcomes that a model suggests. What has come true is red. */
export const AiOptions = ({ options }: { options: readonly AiOptionEntity[] | null }) => (
  <span className="flex flex-wrap gap-x-12 text-faint">
    {options?.map(({ name, option, odds, hit }, i) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: an option is its place
      <span key={i} className="whitespace-nowrap">
        {name && `${name}: `}
        <span className={hit ? 'text-brand' : ''}>
          {option}
          {odds !== null && <span className="ml-6">{odds}</span>}
        </span>
      </span>
    ))}
  </span>
);

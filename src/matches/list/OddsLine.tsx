import type { listOdds } from './listOdds';

const places: Readonly<Record<number, string>> = {
  1: 'justify-center',
  2: 'gap-50 *:flex-1 *:first:text-right',
  3: '*:flex-1 *:nth-2:text-center *:nth-3:text-right',
};

/** The odds of a match in one row; the line of a handicap or a total stands out. */
export const OddsLine = ({ odds }: { odds: ReturnType<typeof listOdds> }) => (
  <p className={`flex whitespace-pre text-faint ${places[odds.length] ?? '*:flex-1'}`}>
    {odds.map(({ play, texts }, i) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a play type may come twice
      <span key={`${play} ${i}`}>
        {texts.map(({ item, text }, at) => (
          <span key={item} className={item === 'l' ? 'font-medium text-sub' : undefined}>
            {at ? ` ${text}` : text}
          </span>
        ))}
      </span>
    ))}
  </p>
);

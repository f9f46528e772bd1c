import { useState } from 'react';
import { AssetImage } from '../../../kit/AssetImage';
import type { Honour } from '../TeamProfile';

/** So many seasons show at first. */
const first = 3;

/** What a team has won, with the seasons. A tap shows all of them, if there are more. */
export function HonourRow({ honour: { leagueName, season, size } }: { honour: Honour }) {
  const [isOpen, setOpen] = useState(false);
  const count = size ?? season?.length ?? 0;
  // The server may name fewer than it counts.
  const seasons = (season ?? []).slice(0, count);
  const hasMore = seasons.length > first;
  const title = (
    <>
      <AssetImage name="champion_cup.png" width={16} />
      <span className="truncate font-medium">{leagueName}</span>
      <span className="shrink-0 text-faint">{`（${count}次）`}</span>
    </>
  );
  const titleClass = 'flex h-40 w-full items-center gap-4 text-left';
  return (
    <div className="mt-8">
      {hasMore ? (
        <button type="button" aria-expanded={isOpen} className={titleClass} onClick={() => setOpen(!isOpen)}>
          {title}
          <AssetImage name={isOpen ? 'arrow_up.png' : 'arrow_down.png'} width={12} className="ml-auto mr-8" />
        </button>
      ) : (
        <p className={titleClass}>{title}</p>
      )}
      <ul className="grid grid-cols-3 gap-10">
        {seasons.slice(0, isOpen ? count : first).map((name, i) => (
          <li
            // biome-ignore lint/suspicious/noArrayIndexKey: a season is its place
            key={i}
            className="truncate rounded-2 bg-[#f5f7fa] px-4 text-center text-12 text-sub leading-24"
          >
            {name}
          </li>
        ))}
      </ul>
    </div>
  );
}

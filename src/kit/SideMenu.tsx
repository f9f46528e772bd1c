import type { Ref } from 'react';

interface Props {
  titles: readonly string[];
  selectedIndex: number;
  onTap: (index: number) => void;
  /** The height of an entry, and how many lines it may have. */
  entryClass?: string;
  ref?: Ref<HTMLDivElement>;
}

/** The menu at the left of a page with two panes. */
export const SideMenu = ({ titles, selectedIndex, onTap, entryClass = 'h-60 *:last:line-clamp-3', ref }: Props) => (
  <div
    ref={ref}
    role="tablist"
    aria-orientation="vertical"
    className="hide-bar w-80 shrink-0 overflow-y-auto bg-[#f5f7fa] motion-safe:scroll-smooth"
  >
    {titles.map((title, i) => (
      <button
        // biome-ignore lint/suspicious/noArrayIndexKey: an entry is its place
        key={i}
        type="button"
        role="tab"
        aria-selected={i === selectedIndex}
        className={`relative flex w-full items-center justify-center px-4 text-13 text-ink aria-selected:bg-white aria-selected:text-brand ${entryClass}`}
        onClick={() => onTap(i)}
      >
        {i === selectedIndex && <i className="absolute inset-y-0 left-0 my-auto h-24 w-3 rounded-r-[3px] bg-brand" />}
        <span className="wrap-anywhere text-balance text-center leading-16">{title}</span>
      </button>
    ))}
  </div>
);

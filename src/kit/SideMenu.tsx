interface Props {
  titles: readonly string[];
  selectedIndex: number;
  onTap: (index: number) => void;
}

/** The menu at the left of a page with two panes. */
export const SideMenu = ({ titles, selectedIndex, onTap }: Props) => (
  <div role="tablist" aria-orientation="vertical" className="hide-bar w-80 shrink-0 overflow-y-auto bg-[#f5f7fa]">
    {titles.map((title, i) => (
      <button
        // biome-ignore lint/suspicious/noArrayIndexKey: an entry is its place
        key={i}
        type="button"
        role="tab"
        aria-selected={i === selectedIndex}
        className="relative flex h-60 w-full items-center justify-center px-4 text-13 text-ink aria-selected:bg-white aria-selected:text-brand"
        onClick={() => onTap(i)}
      >
        {i === selectedIndex && <i className="absolute top-18 left-0 h-24 w-3 rounded-r-[3px] bg-brand" />}
        <span className="line-clamp-3 wrap-anywhere text-center leading-16">{title}</span>
      </button>
    ))}
  </div>
);

/** Stands before the text of what is pinned to the top of a list. Safari would count an `inline-block` as one of its lines. */
export const PinnedTag = () => (
  <span className="relative mr-5 whitespace-nowrap px-2 align-[2px] text-10 text-brand before:absolute before:inset-x-0 before:top-[calc(50%-7px)] before:box-border before:h-14 before:rounded-2 before:border-[0.5px] before:border-brand">
    置顶
  </span>
);

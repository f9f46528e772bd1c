/** Stands before the text of what is pinned to the top of a list. */
export const PinnedTag = () => (
  <span className="mr-5 inline-block h-14 w-24 rounded-2 border-[0.5px] border-brand text-center align-[2px] text-10 text-brand leading-13">
    置顶
  </span>
);

/** Ends the editing of a text, at the right end of the bar. */
export const FinishButton = ({ onTap }: { onTap: () => unknown }) => (
  <button type="button" className="h-44 px-16 text-15 text-brand" onClick={() => void onTap()}>
    完成
  </button>
);

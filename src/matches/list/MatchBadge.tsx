/** A small framed label that opens the match on one of its tabs. */
export const MatchBadge = ({ text, color, onTap }: { text: string; color: string; onTap: () => void }) => (
  <button
    type="button"
    className="touch-40 rounded-2 border-[0.5px] border-current px-2 text-10 leading-14"
    style={{ color }}
    onClick={onTap}
  >
    {text}
  </button>
);

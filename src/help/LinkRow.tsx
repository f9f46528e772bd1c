import { AssetImage } from '../kit/AssetImage';

/** A row of a card that leads on. */
export const LinkRow = ({ text, onTap }: { text: string | null; onTap: () => void }) => (
  <button type="button" className="flex h-52 w-full items-center gap-12 px-12 text-16" onClick={onTap}>
    <span className="flex-1 truncate text-left">{text}</span>
    <AssetImage name="arrow_right.png" width={6} height={10} />
  </button>
);

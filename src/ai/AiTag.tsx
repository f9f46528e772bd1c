import { AssetImage } from '../kit/AssetImage';

/** A badge in the top right corner of a card. */
export const AiTag = ({ text }: { text: string }) => (
  <span className="absolute top-0 right-0 h-20 min-w-79 pr-8 pl-12 text-center text-12 text-white leading-20">
    <AssetImage name="ai_tag.png" className="absolute inset-0 size-full" />
    <span className="relative">{text}</span>
  </span>
);

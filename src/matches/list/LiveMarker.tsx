import { hasValue } from '../../core/text';
import { AssetImage } from '../../kit/AssetImage';
import { NetworkImage } from '../../kit/NetworkImage';

/** Marks a match with live coverage, by the logo of its first stream where there is one. It keeps to the right. */
export function LiveMarker({ liveLogos }: { liveLogos: string | null }) {
  if (!hasValue(liveLogos)) {
    return <AssetImage name="soccer_live_animation.png" width={18} height={14} className="ml-auto" />;
  }
  return (
    <span className="relative ml-auto grid size-30 shrink-0 place-items-center">
      <AssetImage name="expert_live.gif" width={30} height={30} className="absolute inset-0" />
      <NetworkImage
        src={liveLogos!.split(',')[0]!}
        className="relative size-22 rounded-full border-[0.5px] border-line"
      />
    </span>
  );
}

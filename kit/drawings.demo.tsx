import { PromotionLinePainter } from '../src/kit/PromotionLinePainter';
import { RatioRingPainter } from '../src/kit/RatioRingPainter';
import type { Samples } from './KitPage';

export default {
  PromotionLinePainter: () => (
    <div className="flex gap-16 px-16">
      {[true, false, null].map(side => (
        <PromotionLinePainter key={String(side)} side={side} className="flex-1" />
      ))}
      <PromotionLinePainter side className="flex-1 rotate-180" />
    </div>
  ),

  RatioRingPainter: () => (
    <div className="flex gap-24 px-16">
      {[0, 0.25, 0.5, 0.9, 1].map(ratio => (
        <RatioRingPainter key={ratio} firstColor="#f53f3f" secondColor="#2766d6" ratio={ratio} />
      ))}
    </div>
  ),
} satisfies Samples;

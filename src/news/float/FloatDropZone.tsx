import { observer } from 'mobx-react-lite';
import type { PointerEvent } from 'react';
import { pages } from '../../core/pages';
import { AssetImage } from '../../kit/AssetImage';
import { display } from '../../platform/display';
import { FloatDropTarget } from './FloatDropTarget';

/** Lets a finger pull an article away from the left edge: dropped in the corner, it closes and is kept for later. */
export const FloatDropZone = observer(() => {
  const { point, radius } = FloatDropTarget;
  if (display.isFilled || pages.top?.kind !== 'page' || !pages.routes[pages.current]?.keepable) return null;
  return (
    <>
      <div
        className="absolute top-[calc(44px+env(safe-area-inset-top))] bottom-0 left-0 w-12 touch-pan-y"
        onPointerDown={event => {
          event.currentTarget.setPointerCapture(event.pointerId);
          FloatDropTarget.updateDragging(true);
        }}
        onPointerMove={event => FloatDropTarget.updateDragPoint(pointOf(event))}
        onPointerUp={() => FloatDropTarget.needCollect && pages.back()}
        onLostPointerCapture={() => FloatDropTarget.updateDragging(false)}
      />
      {point && (
        <div className="pointer-events-none absolute inset-0 overflow-hidden">
          <div
            className="absolute right-0 bottom-0 flex flex-col items-end justify-end gap-10 overflow-hidden rounded-tl-full bg-sub pr-30 pb-20 text-12 text-white/50"
            style={{ width: radius, height: radius }}
          >
            <AssetImage name="float_icon.png" width={24} tint="#ffffff80" />
            浮窗
          </div>
        </div>
      )}
    </>
  );
});

function pointOf({ clientX, clientY, currentTarget }: PointerEvent<HTMLElement>) {
  const { left, top, width, height } = currentTarget.offsetParent!.getBoundingClientRect();
  return { x: clientX - left, y: clientY - top, width, height };
}

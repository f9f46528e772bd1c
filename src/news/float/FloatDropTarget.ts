import { action, observable, observableRef } from 'mobx';
import { haptics } from '../../platform/haptics';

/** Where the finger is in an area of this size. */
interface DragPoint {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** The corner of the screen into which an article is dragged to keep it for later. It grows with the finger's way. */
export class FloatDropTarget {
  /** Null while nothing is dragged. */
  @observableRef static accessor point: DragPoint | null = null;
  @observable static accessor inZone = false;

  static dragging = false;
  static #lastDrag = Number.NEGATIVE_INFINITY;

  @action static updateDragging(dragging: boolean) {
    FloatDropTarget.dragging = dragging;
    FloatDropTarget.point = null;
  }

  @action static updateDragPoint(point: DragPoint) {
    if (!FloatDropTarget.dragging) return;
    FloatDropTarget.#lastDrag = Date.now();
    FloatDropTarget.point = point;
    const inZone = Math.hypot(point.width - point.x, point.height - point.y) < FloatDropTarget.radius;
    if (inZone && !FloatDropTarget.inZone) haptics.mediumImpact();
    FloatDropTarget.inZone = inZone;
  }

  /** The corner is a little larger while the finger is in it, so that it doesn't slip out. */
  static get radius() {
    return ((FloatDropTarget.point?.x ?? 0) * (FloatDropTarget.inZone ? 1.1 : 1)) / 2;
  }

  /** Whether an article that closes now has just been dropped here. */
  static get needCollect() {
    return FloatDropTarget.inZone && Date.now() - FloatDropTarget.#lastDrag < 1000;
  }
}

import type { WheelItem } from './model/WheelItem';
import type { WheelMotion } from './model/WheelMotion';

interface EndOfScroll<Value> {
  offset: number;
  rowHeight: number;
  data: readonly WheelItem<Value>[];
  motion: Readonly<WheelMotion>;
  scrollTo: (offset: number) => void;
  report: (index: number, value: Value) => void;
}

/** After a scroll: scrolls the item closest to the middle exactly there, and reports it. */
export function calcAndSetNewPositionItem<Value>(end: EndOfScroll<Value>) {
  const { offset, rowHeight, data, motion, scrollTo, report } = end;
  const isMoving = () => motion.isDragged || motion.isFlung || motion.isGuided;
  // A fling starts shortly after the finger is lifted; then the wheel is aligned at the end of the fling.
  setTimeout(() => {
    if (isMoving()) return;
    const index = Math.max(0, Math.min(Math.round(offset / rowHeight), data.length - 1));
    const item = data[index];
    if (!item) return;
    // Not if it has been touched again, or is being scrolled to another index, in the meantime.
    setTimeout(() => isMoving() || scrollTo(index * rowHeight), 1);
    report(index, item.value);
  }, 1);
}

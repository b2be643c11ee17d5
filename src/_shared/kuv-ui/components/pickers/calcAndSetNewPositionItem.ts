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
  // A fling starts shortly after the finger is lifted; then the wheel is aligned at the end of the fling.
  setTimeout(() => {
    if (motion.isDragged || motion.isFlung || motion.isGuided) return;
    const index = Math.max(0, Math.min(Math.round(offset / rowHeight), data.length - 1));
    const item = data[index];
    if (!item) return;
    setTimeout(() => scrollTo(index * rowHeight), 1);
    report(index, item.value);
  }, 1);
}

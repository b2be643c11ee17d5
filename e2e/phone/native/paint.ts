/*
 * Turns trees of views and their frames into one flat list of what lies on the screen, back to
 * front. `paint` walks down from each root and hands on the parent's corner, the area not cut off
 * so far and whether touches are blocked above. Overlays are skipped during that walk and added
 * after the roots as layers of their own, placed and cut off by the window instead of their
 * parents.
 */
import type { Platform } from '../bundles';
import {
  isAnimated,
  isClear,
  isOverlay,
  WINDOW,
  within,
  type Frame,
  type Point,
  type Props,
  type View,
} from './ViewTree';

/** A view as it lies on the screen. */
export interface Painted {
  view: View;
  box: Frame;
  /** The part of it that isn't cut off. */
  seen: Frame;
  /** Where it takes touches, unless something above it does. */
  touched?: Frame;
}

const START: Point = { x: 0, y: 0 };

/**
 * Frames that don't meet give a size of 0, not a negative one: from x 0 to 10 and from 30 to 40,
 * the width is 10 - 30 = -20, which becomes 0.
 */
export function common(one: Frame, other: Frame): Frame {
  const x = Math.max(one.x, other.x);
  const y = Math.max(one.y, other.y);
  const width = Math.min(one.x + one.width, other.x + other.width) - x;
  const height = Math.min(one.y + one.height, other.y + other.height) - y;
  return { x, y, width: Math.max(0, width), height: Math.max(0, height) };
}

function withSlop({ x, y, width, height }: Frame, { hitSlop }: Props): Frame {
  const { left = 0, top = 0, right = 0, bottom = 0 } = hitSlop ?? {};
  return { x: x - left, y: y - top, width: left + width + right, height: top + height + bottom };
}

/**
 * Percentages refer to the view's own size: at a width of 200, a translateX of '-50%' and one of
 * 10 add up to -100 + 10 = -90. Steps without a translation count as 0.
 */
function shiftOf({ transform }: Props, { width, height }: Frame): Point {
  const steps = Array.isArray(transform) ? transform : [];
  const sum = (name: string, whole: number) =>
    steps.reduce((total, { [name]: step = 0 }) => {
      const length = parseFloat(String(step));
      return total + (String(step).endsWith('%') ? (length / 100) * whole : length);
    }, 0);
  return { x: sum('translateX', width), y: sum('translateY', height) };
}

/** All views in the order of painting, after those with `scrolled` tags have been scrolled so far. */
export function paint(roots: View[], frames: Map<number, Frame>, scrolled: Map<number, Point>, platform: Platform) {
  const painted: Painted[] = [];

  function add(view: View, corner: Point, clip: Frame, isDeaf = false) {
    const { tag, props } = view;
    const frame = frames.get(tag);
    if (!frame || props.display === 'none') return;
    const shift = isAnimated(view) ? START : shiftOf(props, frame);
    const box = { ...frame, x: corner.x + frame.x + shift.x, y: corner.y + frame.y + shift.y };
    const seen = common(box, clip);

    // An iPhone gives no touches to what is transparent. Android does.
    const getsNone = isDeaf || (platform === 'ios' && isClear(view));
    const touches = getsNone ? 'none' : (props.pointerEvents ?? (isOverlay(view) ? 'box-none' : 'auto'));
    const isTouched = touches === 'auto' || touches === 'box-only';
    // The slop may reach beyond the view's box, but not beyond what cuts the view off.
    painted.push({ view, box, seen, touched: isTouched ? common(withSlop(box, props), clip) : undefined });

    const { x, y } = scrolled.get(tag) ?? START;
    const inner = props.overflow === 'hidden' || props.overflow === 'scroll' ? seen : clip;
    const order = (child: View) => child.props.zIndex ?? 0;
    for (const child of view.children.toSorted((one, other) => order(one) - order(other))) {
      const areDeaf = touches === 'none' || touches === 'box-only';
      // Scrolling moves the children, not the view itself: in a box at y 50 that is scrolled by
      // 100, a child at 120 lands at 50 - 100 + 120 = 70.
      if (!isOverlay(child)) add(child, { x: box.x - x, y: box.y - y }, inner, areDeaf);
    }
  }

  const layers = [...roots, ...roots.flatMap(within).filter(isOverlay)];
  for (const layer of layers) add(layer, START, { ...START, ...WINDOW });
  return painted;
}

import { nameOf, type Frame, type Point, type View } from './ViewTree';
import type { NativeViews } from './NativeViews';

const MIDDLE: Point = { x: 0.5, y: 0.5 };

const holds = (frame: Frame, { x, y }: Point) =>
  x >= frame.x && x < frame.x + frame.width && y >= frame.y && y < frame.y + frame.height;

/**
 * Scrolls to a view, and finds who gets the touch if a finger comes down on it at `place`, a share of its size. There's
 * an `obstacle` if that's somebody else.
 */
export function aim(views: NativeViews, view: View, place = MIDDLE, isLeftOut = (_: View) => false) {
  const seen = views.reveal(view)?.seen;
  if (!seen?.width || !seen.height) return { obstacle: 'is out of reach' };
  const at = { x: seen.x + place.x * seen.width, y: seen.y + place.y * seen.height };
  const target = views
    .painted()
    .findLast((other) => other.touched && holds(other.touched, at) && !isLeftOut(other.view))?.view;
  if (!target) return { obstacle: 'takes no touches' };
  // What takes no touches leaves them to what is around it.
  const isWithin = (inner: View, outer: View) => views.lineOf(inner).some(({ tag }) => tag === outer.tag);
  if (isWithin(target, view) || isWithin(view, target)) return { at, target };
  const named = views.lineOf(target).find((each) => nameOf(each) !== each.name) ?? target;
  return { obstacle: `lies under "${nameOf(named)}"` };
}

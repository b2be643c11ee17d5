/** To the left, in points. */
const SWIPE_THRESHOLD = -50;
/** In points per millisecond. */
const SWIPE_VELOCITY_THRESHOLD = 0.5;
const DOUBLE_THRESHOLD = 150;
const RIGHT_THRESHOLD = 75;
/** The minimum distance of a fling. */
const LEAST_FLING = 20;

export interface SwipeKind {
  /** Only to the right, for the second action. */
  swipeToRight?: boolean;
  /** To the left for the first action, to the right for the second. */
  doubleAction?: boolean;
}

/** The action that a drag triggers, by its distance in points and its speed in points per second. */
export function swipedAction({ swipeToRight, doubleAction }: SwipeKind, x: number, velocity: number) {
  'worklet';
  const fling = SWIPE_VELOCITY_THRESHOLD * 1000;
  const isFlungLeft = velocity < -fling && x < -LEAST_FLING;
  const isFlungRight = velocity > fling && x > LEAST_FLING;
  if (swipeToRight) return x > RIGHT_THRESHOLD || isFlungRight ? 'second' : undefined;
  if (!doubleAction) return x < SWIPE_THRESHOLD || isFlungLeft ? 'first' : undefined;
  if (x < -DOUBLE_THRESHOLD || isFlungLeft) return 'first';
  return x > DOUBLE_THRESHOLD || isFlungRight ? 'second' : undefined;
}

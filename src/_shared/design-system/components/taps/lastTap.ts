import type { GestureResponderEvent } from 'react-native';

/** A second tap at the same position within this time counts as a double tap. */
const DOUBLE_TAP_MS = 500;

let spot: { x: number; y: number } | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
const listeners = new Set<() => void>();

function setSpot(next: typeof spot) {
  spot = next;
  listeners.forEach((listener) => listener());
}

/** Forgets the position after the duration of a double tap. */
function keepForNow() {
  clearTimeout(timer);
  timer = setTimeout(() => setSpot(undefined), DOUBLE_TAP_MS);
}

/** The position of the last press, for the duration of a possible double tap. */
export const lastTap = {
  note({ nativeEvent }: Partial<GestureResponderEvent>) {
    const { pageX: x = 0, pageY: y = 0 } = nativeEvent ?? {};
    // Presses by keyboard or screen reader have no position.
    if (!x && !y) return;
    keepForNow();
    setSpot({ x, y });
  },
  /** For when another page has appeared: drawing it may have taken as long as a double tap. */
  keep: () => spot && keepForNow(),
  getSpot: () => spot,
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};

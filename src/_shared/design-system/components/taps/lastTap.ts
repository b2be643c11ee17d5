import type { GestureResponderEvent } from 'react-native';

/** Within this time a second tap on the same spot belongs to the first. */
const DOUBLE_TAP_MS = 500;

let spot: { x: number; y: number } | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
const listeners = new Set<() => void>();

function setSpot(next: typeof spot) {
  spot = next;
  listeners.forEach((listener) => listener());
}

/** Where a finger has just pressed a control, for as long as it may come down a second time. */
export const lastTap = {
  note({ nativeEvent }: Partial<GestureResponderEvent>) {
    const { pageX: x = 0, pageY: y = 0 } = nativeEvent ?? {};
    // A keyboard or a screen reader presses nowhere.
    if (!x && !y) return;
    clearTimeout(timer);
    timer = setTimeout(() => setSpot(undefined), DOUBLE_TAP_MS);
    setSpot({ x, y });
  },
  getSpot: () => spot,
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};

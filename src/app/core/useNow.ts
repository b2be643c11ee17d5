import { useSyncExternalStore } from 'react';

const TICK_MS = 15_000;

let now = Date.now();
let timer: ReturnType<typeof setInterval> | undefined;
const listeners = new Set<() => void>();

const tick = () => {
  now = Date.now();
  listeners.forEach((listener) => listener());
};

function subscribe(listener: () => void) {
  listeners.add(listener);
  timer ??= setInterval(tick, TICK_MS);
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    clearInterval(timer);
    timer = undefined;
  };
}

/**
 * What a component makes of the present time. All share one clock, and a component draws again only when its own
 * answer has changed.
 */
export const useNow = <Result extends string | number | boolean | null | undefined>(
  read: (now: number) => Result,
): Result => useSyncExternalStore(subscribe, () => read(listeners.size > 0 ? now : (now = Date.now())));

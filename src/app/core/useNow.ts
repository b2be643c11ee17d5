import { useSyncExternalStore } from 'react';

const TICK_MS = 15_000;

let now = Date.now();
let timer: ReturnType<typeof setTimeout> | undefined;
const listeners = new Set<() => void>();

/** Ticks on the boundaries of the device's clock, so that no page shows the previous minute. */
const awaitTick = () => setTimeout(tick, TICK_MS - (Date.now() % TICK_MS));

function tick() {
  now = Date.now();
  timer = awaitTick();
  listeners.forEach((listener) => listener());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  timer ??= awaitTick();
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    clearTimeout(timer);
    timer = undefined;
  };
}

/**
 * A value that a component computes from the current time. All components share one timer, and each renders again only
 * when its own value has changed.
 */
export function useNow<Result extends string | number | boolean | null | undefined>(
  read: (now: number) => Result,
): Result {
  const value = () => read(listeners.size > 0 ? now : (now = Date.now()));
  return useSyncExternalStore(subscribe, value, value);
}

import { useSyncExternalStore } from 'react';

const TICK_MS = 15_000;

let now = Date.now();
let timer: ReturnType<typeof setTimeout> | undefined;
const listeners = new Set<() => void>();

/** In step with the device's clock, so that no page shows a minute that has passed. */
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
 * What a component makes of the present time. All share one clock, and a component draws again only when its own
 * answer has changed.
 */
export const useNow = <Result extends string | number | boolean | null | undefined>(
  read: (now: number) => Result,
): Result => useSyncExternalStore(subscribe, () => read(listeners.size > 0 ? now : (now = Date.now())));

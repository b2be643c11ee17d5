import { useSyncExternalStore } from 'react';
import { appState } from '@/platform/app-state/appState';

const TICK_MS = 15_000;

let now = Date.now();
let timer: ReturnType<typeof setTimeout> | undefined;
let stopListening = () => {};
const listeners = new Set<() => void>();

/** Ticks on the boundaries of the device's clock, so that no page shows the previous minute. */
const awaitTick = () => setTimeout(tick, TICK_MS - (Date.now() % TICK_MS));

function tick() {
  clearTimeout(timer);
  now = Date.now();
  timer = awaitTick();
  listeners.forEach((listener) => listener());
}

function subscribe(listener: () => void) {
  if (listeners.size === 0) {
    timer = awaitTick();
    // Timers stand still while the device sleeps.
    stopListening = appState.subscribe((isActive) => isActive && tick());
  }
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    clearTimeout(timer);
    stopListening();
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

import { useSyncExternalStore } from 'react';

let pushes = 0;
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

const getPushes = () => pushes;

/** Changes when something has moved what lies below it. */
export function usePushes() {
  return useSyncExternalStore(subscribe, getPushes, getPushes);
}

export function notePush() {
  pushes++;
  listeners.forEach((listener) => listener());
}

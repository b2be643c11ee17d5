import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

let isReduced: boolean | undefined;
let isFollowed = false;
const listeners = new Set<() => void>();

function set(value: boolean) {
  isReduced = value;
  listeners.forEach((listener) => listener());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  if (!isFollowed) {
    isFollowed = true;
    AccessibilityInfo.isReduceMotionEnabled().then(set, () => set(false));
    AccessibilityInfo.addEventListener('reduceMotionChanged', set);
  }
  return () => void listeners.delete(listener);
}

const get = () => isReduced;

/** Whether the person prefers reduced motion; undefined while that isn't known. */
export const useReducedMotion = () => useSyncExternalStore(subscribe, get, get);

/*
 * Keeps one answer in the module, shared by all components that use the hook. The first subscriber
 * starts the query and the system listener, which then stay for good; later ones only join the
 * emitter.
 */
import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';
import { createEmitter } from '@/app/core/createEmitter';

let isReduced: boolean | undefined;
let isFollowed = false;
const changes = createEmitter();

function set(value: boolean) {
  isReduced = value;
  changes.emit();
}

function subscribe(listener: () => void) {
  if (!isFollowed) {
    isFollowed = true;
    // A failed query counts as no preference, so that the answer doesn't remain undefined.
    AccessibilityInfo.isReduceMotionEnabled().then(set, () => set(false));
    AccessibilityInfo.addEventListener('reduceMotionChanged', set);
  }
  return changes.subscribe(listener);
}

const get = () => isReduced;

/** Whether the person prefers reduced motion; undefined while that isn't known. */
export const useReducedMotion = () => useSyncExternalStore(subscribe, get, get);

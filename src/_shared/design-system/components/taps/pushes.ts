import { useSyncExternalStore } from 'react';
import { createEmitter } from '@/app/core/createEmitter';

let pushes = 0;
const changes = createEmitter();
const getPushes = () => pushes;

/** Changes when something has moved what lies below it. */
export const usePushes = () => useSyncExternalStore(changes.subscribe, getPushes, getPushes);

export function notePush() {
  pushes++;
  changes.emit();
}

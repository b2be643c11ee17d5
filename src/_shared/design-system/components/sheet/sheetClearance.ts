import { useEffect, useId, useSyncExternalStore } from 'react';
import { useWindowDimensions } from 'react-native';
import { createEmitter } from '@/app/core/createEmitter';
import { useWindowInsets } from '../overlay/windows';

/** The height of a toast with three lines, including its margins. */
const TOAST_ROOM = 112;

/** The reserved height of each open sheet. */
const clearances = new Map<string, number>();
const changes = createEmitter();

/** Keeps toasts above an open sheet. If there isn't enough space above it, they are shown above its buttons. */
export function useKeepClear(isOpen: boolean, ownHeight: number, footerHeight: number) {
  const id = useId();
  const { top, bottom } = useWindowInsets();
  const leavesRoom = useWindowDimensions().height - top - ownHeight >= TOAST_ROOM;
  const height = leavesRoom ? ownHeight : footerHeight + bottom;
  useEffect(() => {
    if (!isOpen) return undefined;
    clearances.set(id, height);
    changes.emit();
    return () => {
      clearances.delete(id);
      changes.emit();
    };
  }, [id, isOpen, height]);
}

/** The height that toasts have to keep clear at the bottom; 0 without an open sheet. */
export const useSheetClearance = () =>
  useSyncExternalStore(changes.subscribe, () => Math.max(0, ...clearances.values()));

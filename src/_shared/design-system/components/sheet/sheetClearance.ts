import { useEffect, useId, useSyncExternalStore } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** What a toast of three lines takes, with its margins. */
const TOAST_ROOM = 112;

/** Of each open sheet. */
const clearances = new Map<string, number>();
const listeners = new Set<() => void>();

const tell = () => listeners.forEach((listener) => listener());

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Keeps toasts above what stands open at the window's foot, and where there's no room for that, above its buttons. */
export function useKeepClear(isOpen: boolean, ownHeight: number, footerHeight: number) {
  const id = useId();
  const { top, bottom } = useSafeAreaInsets();
  const leavesRoom = useWindowDimensions().height - top - ownHeight >= TOAST_ROOM;
  const height = leavesRoom ? ownHeight : footerHeight + bottom;
  useEffect(() => {
    if (!isOpen) return undefined;
    clearances.set(id, height);
    tell();
    return () => {
      clearances.delete(id);
      tell();
    };
  }, [id, isOpen, height]);
}

/** What the open sheets keep free; 0 without one. */
export const useSheetClearance = () => useSyncExternalStore(subscribe, () => Math.max(0, ...clearances.values()));

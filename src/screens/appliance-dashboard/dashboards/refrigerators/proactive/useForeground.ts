import { useEffect, useEffectEvent } from 'react';
import { appState } from '@/platform/app-state/appState';

/** Calls back each time the app comes to the front. */
export function useForeground(onFront: () => void) {
  const comeBack = useEffectEvent(onFront);
  useEffect(() => appState.subscribe((isActive) => isActive && comeBack()), []);
}

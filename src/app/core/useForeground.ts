import { useEffect, useEffectEvent } from 'react';
import { appState } from '@/platform/app-state/appState';

/** Calls back whenever the app returns to the foreground. */
export function useForeground(onFront: () => void) {
  const comeBack = useEffectEvent(onFront);
  useEffect(() => appState.subscribe((isActive) => isActive && comeBack()), []);
}

import { useIsFocused } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { useForeground } from '@/app/core/useForeground';
import { appState } from '@/platform/app-state/appState';
import { useBackOnline } from './useBackOnline';

const HOUR_MS = 3_600_000;

/**
 * Sends a request when the page opens, for another subject, when the app returns to the foreground or online, and each
 * hour: a page may stay open for days. A page below another one waits until it's in sight again.
 */
export function useKeptFresh(ask: () => void, subject?: string) {
  const isFocused = useIsFocused();
  const [round, setRound] = useState(0);
  const isDue = useRef(true);
  const askNow = useEffectEvent(ask);
  const renew = () => setRound((count) => count + 1);
  useForeground(renew);
  useBackOnline(renew);

  // Layout effects, so that a loader is on before the first paint. Otherwise that would show a failure.
  useLayoutEffect(() => {
    isDue.current = true;
  }, [subject, round]);
  useLayoutEffect(() => {
    if (!isFocused) return;
    if (isDue.current) askNow();
    isDue.current = false;
    const timer = setTimeout(() => appState.isActive() && renew(), HOUR_MS);
    return () => clearTimeout(timer);
  }, [isFocused, subject, round]);
}

import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { keepAwake } from '@/platform/keep-awake/keepAwake';
import { MINUTE_MS } from './durations';

const LONGEST_MS = 10 * MINUTE_MS;

/** Keeps the screen on while the page is focused. Without a limit only if the person has chosen that. */
export function useKeepAwake(isWanted = true, hasLimit = true) {
  const isOn = useIsFocused() && isWanted;
  useEffect(() => {
    if (!isOn) return undefined;
    const letGo = keepAwake();
    const timer = hasLimit ? setTimeout(letGo, LONGEST_MS) : undefined;
    return () => {
      clearTimeout(timer);
      letGo();
    };
  }, [isOn, hasLimit]);
}

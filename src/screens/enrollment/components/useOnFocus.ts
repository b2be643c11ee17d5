import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Runs each time the page gets focus. A returned function runs when it loses focus. */
export function useOnFocus(run: () => (() => void) | void) {
  const isFocused = useIsFocused();
  const begin = useEffectEvent(run);
  useEffect(() => (isFocused ? begin() : undefined), [isFocused]);
}

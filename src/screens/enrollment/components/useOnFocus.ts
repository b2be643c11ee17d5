import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Runs each time the page comes into sight. What it gives back runs when the page goes out of sight. */
export function useOnFocus(run: () => (() => void) | void) {
  const isFocused = useIsFocused();
  const begin = useEffectEvent(run);
  useEffect(() => (isFocused ? begin() : undefined), [isFocused]);
}

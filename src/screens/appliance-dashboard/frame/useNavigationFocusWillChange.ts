/*
 * Subscribes to a navigator's events for as long as the calling component is mounted.
 */
import { useEffect } from 'react';

interface Navigator {
  addListener(event: 'focus' | 'blur', listener: () => void): () => void;
}

/** Calls the callbacks when a screen gets and loses focus. */
export function useNavigationFocusWillChange(navigator: Navigator, willFocus?: () => void, willBlur?: () => void) {
  // A callback that changes on each render is removed and added again each time, so pass stable
  // ones.
  useEffect(() => {
    const removers = [
      willFocus && navigator.addListener('focus', willFocus),
      willBlur && navigator.addListener('blur', willBlur),
    ];
    return () => removers.forEach((remove) => remove?.());
  }, [navigator, willFocus, willBlur]);
}

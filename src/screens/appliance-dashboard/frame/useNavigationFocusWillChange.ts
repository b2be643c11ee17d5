import { useEffect } from 'react';

interface Navigator {
  addListener(event: 'focus' | 'blur', listener: () => void): () => void;
}

/** Calls back when a screen comes into sight and when it leaves it. */
export function useNavigationFocusWillChange(navigator: Navigator, willFocus?: () => void, willBlur?: () => void) {
  useEffect(() => {
    const removers = [
      willFocus && navigator.addListener('focus', willFocus),
      willBlur && navigator.addListener('blur', willBlur),
    ];
    return () => removers.forEach((remove) => remove?.());
  }, [navigator, willFocus, willBlur]);
}

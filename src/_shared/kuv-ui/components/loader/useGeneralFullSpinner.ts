/*
 * Keeps one flag for visibility and the two functions that set it.
 */
import { useState } from 'react';

export function useGeneralFullSpinner() {
  const [isVisible, setIsVisible] = useState(false);
  // Created once, so the effect in `GeneralFullSpinnerView` that depends on both functions doesn't
  // run again on each render.
  const [operations] = useState(() => ({ show: () => setIsVisible(true), hide: () => setIsVisible(false) }));
  return { isVisible, ...operations };
}

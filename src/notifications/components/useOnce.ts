import { useRef } from 'react';

/**
 * Runs only the first of several callbacks: two quick taps on the buttons of a notice count as one. `end` follows even
 * if the callback fails.
 */
export function useOnce() {
  const isDone = useRef(false);
  return (run: () => void, end?: () => void) => {
    if (isDone.current) return;
    isDone.current = true;
    try {
      run();
    } finally {
      end?.();
    }
  };
}

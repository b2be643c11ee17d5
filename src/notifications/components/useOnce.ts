import { useRef } from 'react';

/** Runs one thing and nothing after it: two quick taps on a button that closes a notice are one answer. */
export function useOnce() {
  const isDone = useRef(false);
  return (run: () => void) => {
    if (isDone.current) return;
    isDone.current = true;
    run();
  };
}

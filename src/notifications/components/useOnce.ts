import { useRef } from 'react';

/** Runs only the first of several callbacks: two quick taps on the buttons of a notice count as one. */
export function useOnce() {
  const isDone = useRef(false);
  return (run: () => void) => {
    if (isDone.current) return;
    isDone.current = true;
    run();
  };
}

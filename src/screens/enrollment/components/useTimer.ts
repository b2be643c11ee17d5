import { useEffect, useState } from 'react';

function createTimer() {
  let pending: ReturnType<typeof setTimeout> | undefined;
  const stop = () => {
    clearTimeout(pending);
    pending = undefined;
  };
  const start = (delayMs: number, callback: () => void) => {
    stop();
    pending = setTimeout(callback, delayMs);
  };
  return { start, stop };
}

/** One call after a delay. A new start takes the place of the one before, and none outlives the component. */
export function useTimer() {
  const [timer] = useState(createTimer);
  useEffect(() => timer.stop, [timer]);
  return timer;
}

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

/** A timeout that is cancelled by the next start and on unmount. */
export function useTimer() {
  const [timer] = useState(createTimer);
  useEffect(() => timer.stop, [timer]);
  return timer;
}

import { useLayoutEffect, useState } from 'react';

const TICK_MS = 1000;

/** The current time, updated every second while `isRunning` is true. */
export function useSecondHand(isRunning: boolean) {
  const [now, setNow] = useState(Date.now);
  useLayoutEffect(() => {
    if (!isRunning) return;
    const tick = () => setNow(Date.now());
    // Update before the first paint, as the value may be old.
    tick();
    const timer = setInterval(tick, TICK_MS);
    return () => clearInterval(timer);
  }, [isRunning]);
  return now;
}

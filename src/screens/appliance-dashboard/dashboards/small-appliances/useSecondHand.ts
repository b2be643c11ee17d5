import { useEffect, useState } from 'react';

const TICK_MS = 1000;

/** The present time, anew each second while something runs. */
export function useSecondHand(isRunning: boolean) {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    if (!isRunning) return;
    const tick = () => setNow(Date.now());
    // It may have stood still for long.
    tick();
    const timer = setInterval(tick, TICK_MS);
    return () => clearInterval(timer);
  }, [isRunning]);
  return now;
}

import { useEffect, useEffectEvent } from 'react';

/**
 * Calls `act` once the value has stayed truthy and the same for this long. Without a value the time runs from the first
 * render.
 */
export function useAfter(milliseconds: number, act: () => void, value: unknown = true) {
  const run = useEffectEvent(act);
  useEffect(() => {
    if (!value) return undefined;
    const timer = setTimeout(() => run(), milliseconds);
    return () => clearTimeout(timer);
  }, [milliseconds, value]);
}

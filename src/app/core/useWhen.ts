import { useEffect, useEffectEvent } from 'react';

type Truthy<Value> = Exclude<Value, false | '' | null | undefined>;

/**
 * Calls `act` when the value becomes truthy, or already is at the first render, and when another truthy value follows.
 * Whatever else `act` reads is up to date, but causes no call.
 */
export function useWhen<Value>(value: Value, act: (value: Truthy<Value>) => void) {
  const run = useEffectEvent(act);
  useEffect(() => {
    if (value) run(value as Truthy<Value>);
  }, [value]);
}

import { useEffect, useState } from 'react';
import type { LazyPoint } from './defineLazyPoint';

export type LazyEntryState<Value> =
  | { status: 'ready'; value: Value }
  | { status: 'loading' | 'none'; value?: undefined }
  | { status: 'failed'; value?: undefined; retry(): void };

/**
 * The entry of a point for this key. One that is already loaded is there at the first render. After a change of the
 * key, the former entry is never returned.
 */
export function useLazyEntry<Value, Key extends string>(
  point: LazyPoint<Value, Key>,
  key?: Key,
): LazyEntryState<Value> {
  const [last, setLast] = useState<{ key?: Key; value?: Value }>();
  const isSettled = last !== undefined && last.key === key;
  const value = isSettled ? last.value : point.peek(key);
  const isAwaited = !isSettled && value === undefined && point.has(key);

  useEffect(() => {
    if (!isAwaited) return;
    let left = false;
    point.load(key).then(
      (loaded) => left || setLast({ key, value: loaded }),
      () => left || setLast({ key }),
    );
    return () => {
      left = true;
    };
  }, [point, key, isAwaited]);

  if (value !== undefined) return { status: 'ready', value };
  if (isSettled) return { status: 'failed', retry: () => setLast(undefined) };
  return { status: isAwaited ? 'loading' : 'none' };
}

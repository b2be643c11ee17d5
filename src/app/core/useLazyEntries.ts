import { useEffect, useState } from 'react';
import type { LazyPoint } from './defineLazyPoint';

/** Every entry of a point for this key; undefined while they load. */
export function useLazyEntries<Value, Key extends string>(point: LazyPoint<Value, Key>, key?: Key) {
  const [last, setLast] = useState<{ key?: Key; values: readonly Value[] }>();

  useEffect(() => {
    let left = false;
    void point.loadAll(key).then((values) => left || setLast({ key, values }));
    return () => {
      left = true;
    };
  }, [point, key]);

  return last && last.key === key ? last.values : undefined;
}

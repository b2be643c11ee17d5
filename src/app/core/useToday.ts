import { useMemo } from 'react';
import { dateOf, isoDay } from './dates';
import { useNow } from './useNow';

/** The start of the current day. It's updated at midnight. */
export function useToday(): Date {
  const day = useNow(isoDay);
  return useMemo(() => dateOf(day), [day]);
}

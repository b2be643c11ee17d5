import { useMemo } from 'react';
import { dateOf, isoDay } from '@/app/core/dates';
import { useNow } from '@/app/core/useNow';

/** The start of the current day. It's updated at midnight. */
export function useToday(): Date {
  const day = useNow(isoDay);
  return useMemo(() => dateOf(day), [day]);
}

import { momentText } from '@/app/core/dates';
import { useAppSelector } from '@/app/core/hooks';
import { useToday } from '@/app/core/useToday';
import { liveSlice } from '../live/state/liveSlice';

/** "Yesterday, 16:12": of when the shown values are, if there's no live connection. */
export function useLastKnown(): string | undefined {
  const today = useToday();
  const since = useAppSelector(liveSlice.selectors.getStaleSince);
  return since === null ? undefined : momentText(since, today);
}

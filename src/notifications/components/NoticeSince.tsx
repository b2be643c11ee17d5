import { useAppSelector } from '@/app/core/hooks';
import type { Notice } from '../model/Notice';
import { notificationsSlice } from '../state/notificationsSlice';
import { useSince } from '../useSince';

/** Since when a notice is true: an oven that was hot may be cold by the time somebody reads of it. */
export function NoticeSince({ notice }: { notice: Notice }) {
  const since = useSince(useAppSelector((state) => notificationsSlice.selectors.getToldAt(state, notice)));
  return since && `${since}\n`;
}

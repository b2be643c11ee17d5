import { MINUTE_MS } from '@/app/core/durations';
import { useAppSelector } from '@/app/core/hooks';
import { useNow } from '@/app/core/useNow';
import { useShownNotice } from '@/notifications/manager/useShownNotice';
import type { Notice } from '@/notifications/model/Notice';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { findCookNotification } from './findCookNotification';

/** "You can put your food in now": later it has long been cooking. */
const HOT_MS = 10 * MINUTE_MS;

export function CookNotice({ notice }: { notice: Notice }) {
  const toldAt = useAppSelector((state) => notificationsSlice.selectors.getToldAt(state, notice));
  const isOutdated = useNow((now) => notice.type === 'END_PREHEATING' && now - (toldAt ?? now) > HOT_MS);
  useShownNotice(notice, findCookNotification, isOutdated);
  return null;
}

import { MINUTE_MS } from '@/app/core/durations';
import type { AppState } from '@/app/core/AppState';
import { useAppSelector } from '@/app/core/hooks';
import { useNow } from '@/app/core/useNow';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { useShownNotice } from '@/notifications/manager/useShownNotice';
import type { Notice } from '@/notifications/model/Notice';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { findCookNotification } from './findCookNotification';

/** "You can put your food in now": later it has long been cooking. */
const HOT_MS = 10 * MINUTE_MS;

/** Of an oven that can't measure it, the end of preheating is told by a timer, which also goes on when it's off. */
const isOff = (state: AppState, macAddress = '') =>
  liveSlice.selectors.isLive(state) &&
  ['READY', 'END'].includes(appliancesSlice.selectors.getStatusOf(state, macAddress) ?? '');

export function CookNotice({ notice }: { notice: Notice }) {
  const toldAt = useAppSelector((state) => notificationsSlice.selectors.getToldAt(state, notice));
  const isLate = useNow((now) => now - (toldAt ?? now) > HOT_MS);
  const isCold = useAppSelector((state) => isOff(state, notice.macAddress));
  useShownNotice(notice, findCookNotification, notice.type === 'END_PREHEATING' && (isLate || isCold));
  return null;
}

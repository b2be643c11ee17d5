/*
 * Shows a refrigerator's notice through the shared popup mechanism and renders nothing itself. It
 * also works out from the door reports whether an open-door notice is settled, and passes that on
 * as isShut.
 */
import { useState } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useShownNotice } from '@/notifications/manager/useShownNotice';
import type { Notice } from '@/notifications/model/Notice';
import { NoticeType } from '@/notifications/model/NoticeType';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { doorToldAt, isDoorOpen } from '../model/isDoorOpen';
import { findCoolNotification } from './findCoolNotification';
import { useCoolNotification } from './useCoolNotification';

export function CoolNotice({ notice }: { notice: Notice }) {
  const own = useCoolNotification();
  const isOpen = useFromAppliance(isDoorOpen, notice.macAddress ?? '');
  // Without a known time, Infinity makes the comparison below false, so no report counts as newer
  // than the notice.
  const toldAt = useAppSelector((state) => notificationsSlice.selectors.getToldAt(state, notice)) ?? Infinity;
  const isNews = useFromAppliance(doorToldAt, notice.macAddress ?? '') > toldAt;
  // Not every model reports its doors, and the report of the opening may come later than the notice.
  const [seenOpen, setSeenOpen] = useState<Notice>();
  // Setting state while rendering makes React render again at once, and the comparison keeps that
  // from looping. Storing the notice rather than a flag means that a new notice starts as not seen
  // open.
  if (isOpen && seenOpen !== notice) setSeenOpen(notice);
  // The strict comparison with false keeps an unknown door state from counting as shut.
  const isShut = notice.type === NoticeType.DOOR_OPEN && isOpen === false && (seenOpen === notice || isNews);
  useShownNotice(notice, (given) => findCoolNotification({ ...given, ...own }), isShut);
  return null;
}

import { useState } from 'react';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useShownNotice } from '@/notifications/manager/useShownNotice';
import type { Notice } from '@/notifications/model/Notice';
import { NoticeType } from '@/notifications/model/NoticeType';
import { isDoorOpen } from '../model/isDoorOpen';
import { findCoolNotification } from './findCoolNotification';
import { useCoolNotification } from './useCoolNotification';

export function CoolNotice({ notice }: { notice: Notice }) {
  const own = useCoolNotification();
  const isOpen = useFromAppliance(isDoorOpen, notice.macAddress ?? '');
  // Not every model reports its doors, and a report may come later than the notice.
  const [seenOpen, setSeenOpen] = useState<Notice>();
  if (isOpen && seenOpen !== notice) setSeenOpen(notice);
  const isShut = notice.type === NoticeType.DOOR_OPEN && seenOpen === notice && isOpen === false;
  useShownNotice(notice, (given) => findCoolNotification({ ...given, ...own }), isShut);
  return null;
}

import { useShownNotice } from '@/notifications/manager/useShownNotice';
import type { Notice } from '@/notifications/model/Notice';
import { findCoolNotification } from './findCoolNotification';
import { useCoolNotification } from './useCoolNotification';

export function CoolNotice({ notice }: { notice: Notice }) {
  const own = useCoolNotification();
  useShownNotice(notice, (given) => findCoolNotification({ ...given, ...own }));
  return null;
}

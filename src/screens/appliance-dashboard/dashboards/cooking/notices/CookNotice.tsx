import { useShownNotice } from '@/notifications/manager/useShownNotice';
import type { Notice } from '@/notifications/model/Notice';
import { findCookNotification } from './findCookNotification';

export function CookNotice({ notice }: { notice: Notice }) {
  useShownNotice(notice, findCookNotification);
  return null;
}

/*
 * Passes a notice to the shared hook together with the finder for laundry popups, and draws
 * nothing itself.
 */
import { useShownNotice } from '@/notifications/manager/useShownNotice';
import type { Notice } from '@/notifications/model/Notice';
import { findWashNotification } from './findWashNotification';

export function WashNotice({ notice }: { notice: Notice }) {
  useShownNotice(notice, findWashNotification);
  return null;
}

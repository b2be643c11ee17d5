/*
 * Renders nothing: it adds the values of useSdaNotification to the finder's input, where they win
 * over equal names, and hands the finder to useShownNotice.
 */
import { useShownNotice } from '@/notifications/manager/useShownNotice';
import type { Notice } from '@/notifications/model/Notice';
import { findSdaNotification } from './findSdaNotification';
import { useSdaNotification } from './useSdaNotification';

export function SdaNotice({ notice }: { notice: Notice }) {
  const own = useSdaNotification();
  useShownNotice(notice, (given) => findSdaNotification({ ...given, ...own }));
  return null;
}

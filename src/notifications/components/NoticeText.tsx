import type { ReactNode } from 'react';
import { shownText } from '@/_shared/design-system/components/shownText';
import { useAppSelector } from '@/app/core/hooks';
import type { Notice } from '../model/Notice';
import { notificationsSlice } from '../state/notificationsSlice';
import { useSince } from '../useSince';

/** What a notice tells, and since when: an oven that was hot may be cold by the time somebody reads of it. */
export function NoticeText({ notice, text }: { notice: Notice; text: ReactNode }) {
  const since = useSince(useAppSelector((state) => notificationsSlice.selectors.getToldAt(state, notice)));
  if (!since) return shownText(text);
  return (
    <>
      {since}
      {'\n'}
      {shownText(text)}
    </>
  );
}

import { format } from 'date-fns/format';
import { isSameYear } from 'date-fns/isSameYear';
import { isToday } from 'date-fns/isToday';
import { isYesterday } from 'date-fns/isYesterday';
import { spokenLanguage, translate } from '@/app/core/translate';

/** The app's English is that of Great Britain. */
const dateLanguage = () => (spokenLanguage() === 'en' ? 'en-GB' : spokenLanguage());

/** "12 March", with the year when it's another one. Empty for what is no date. */
export function dayText(iso: string | undefined): string {
  const at = new Date(iso ?? Number.NaN);
  if (Number.isNaN(at.getTime())) return '';
  const year = isSameYear(at, new Date()) ? undefined : 'numeric';
  return new Intl.DateTimeFormat(dateLanguage(), { day: 'numeric', month: 'long', year }).format(at);
}

/** "Today, 18:30", "Yesterday, 18:30", or the day. */
export function momentText(iso: string | undefined): string {
  const day = dayText(iso);
  if (!day) return '';
  const at = new Date(iso!);
  const near = (isToday(at) && 'APPLIANCE_DASHBOARD.TODAY') || (isYesterday(at) && 'APPLIANCE_DASHBOARD.YESTERDAY');
  return `${near ? translate(near) : day}, ${format(at, 'HH:mm')}`;
}

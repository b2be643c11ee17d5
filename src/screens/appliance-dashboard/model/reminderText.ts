import { spokenLanguage, translate } from '@/app/core/translate';
import { localTimeOf, type Reminder } from '@/appliances/favourites/model/Reminder';

/** A Monday. */
const MONDAY = Date.UTC(2024, 0, 1);
const DAY_MS = 24 * 60 * 60_000;

/** The days of the week from Monday, in the app's language. */
export const weekdays = (length: 'long' | 'short') => {
  const { format } = new Intl.DateTimeFormat(spokenLanguage(), { weekday: length, timeZone: 'UTC' });
  return Array.from({ length: 7 }, (_, day) => format(MONDAY + day * DAY_MS));
};

/** "Mon, Wed at 07:05". */
export function reminderText(reminder: Reminder): string {
  const names = weekdays('short');
  const days = (reminder.days ?? []).map((day) => names[day]).join(', ');
  return translate('APPLIANCE_DASHBOARD.REMINDER_AT', { days, time: localTimeOf(reminder) });
}

import { userSet24hFormat } from '@/platform/locale/localeSettings';
import { languageTag } from './languageTag';
import { timeOf } from './timeOf';
import { translate } from './translate';

/**
 * The accepted forms of a point in time: a date, milliseconds, or ISO 8601. A day without a time is in the phone's time
 * zone.
 */
export type Moment = Date | number | string;

export const MINUTES_OF_DAY = 24 * 60;

/** Inside the app Monday is 0 and Sunday 6. */
export const WEEKDAYS: readonly number[] = [0, 1, 2, 3, 4, 5, 6];

/** The languages whose week doesn't begin on Monday. */
const firstWeekdays: Readonly<Record<string, number>> = { ar: 5, fa: 5, he: 6, hi: 6, id: 6, ja: 6, ko: 6, th: 6 };

export const twoDigits = (value: number) => String(value).padStart(2, '0');

const DAY = /^\d{4}-\d\d-\d\d$/;

export const dateOf = (moment: Moment | undefined): Date =>
  new Date(typeof moment === 'string' && DAY.test(moment) ? `${moment}T00:00` : (moment ?? Number.NaN));

/** The same for what the cloud tells: a time that names no time zone is UTC there. */
export const cloudDateOf = (moment: Moment | undefined): Date =>
  dateOf(typeof moment === 'string' && !DAY.test(moment) ? timeOf(moment) : moment);

/** "2026-03-12". */
export function isoDay(moment: Moment): string {
  const date = dateOf(moment);
  return `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;
}

export const weekdayOf = (moment: Moment): number => (dateOf(moment).getDay() + 6) % 7;

export const firstWeekday = (): number => firstWeekdays[languageTag().slice(0, 2)] ?? 0;

/** The days in the order in which the language shows a week. */
export const shownWeekdays = (): number[] => WEEKDAYS.map((place) => (firstWeekday() + place) % 7);

/** "07:05" is 425. NaN for an invalid time. */
export function minutesOfTime(time: string): number {
  const [, hours, minutes] = /^(\d\d?):([0-5]\d)/.exec(time) ?? [];
  return Number(hours) * 60 + Number(minutes);
}

/** 425 is "07:05", the form in which times of day are kept and sent. */
export function timeOfMinutes(minutes: number): string {
  const ofDay = ((minutes % MINUTES_OF_DAY) + MINUTES_OF_DAY) % MINUTES_OF_DAY;
  return `${twoDigits(Math.floor(ofDay / 60))}:${twoDigits(ofDay % 60)}`;
}

/** The "HH:mm" of a moment. */
export function timeOfDay(moment: Moment): string {
  const date = dateOf(moment);
  return timeOfMinutes(date.getHours() * 60 + date.getMinutes());
}

/** A cache: creating a format takes far longer than using it. */
const formats = new Map<string, Intl.DateTimeFormat>();

/** A date in the app's language. An empty string for an invalid date. */
export function dateText(moment: Moment | undefined, parts: Intl.DateTimeFormatOptions): string {
  const date = dateOf(moment);
  if (Number.isNaN(date.getTime())) return '';
  // The offset is part of the key: a format keeps the time zone in which it was created, and phones travel.
  const name = JSON.stringify([languageTag(), date.getTimezoneOffset(), parts]);
  const format = formats.get(name) ?? new Intl.DateTimeFormat(languageTag(), parts);
  formats.set(name, format);
  return format.format(date);
}

/** 2024 began with a Monday. */
export const weekdayName = (day: number, weekday: 'long' | 'short' | 'narrow' = 'long'): string =>
  dateText(new Date(2024, 0, 1 + day, 12), { weekday });

const namedDays: Readonly<Record<string, string>> = {
  '0123456': 'DATES.EVERY_DAY',
  '01234': 'DATES.MONDAY_TO_FRIDAY',
  '56': 'DATES.WEEKEND',
};

/** "Every day", "Mon, Wed", "Friday". */
export function weekdaysText(days: readonly number[]): string {
  const key = namedDays[WEEKDAYS.filter((day) => days.includes(day)).join('')];
  if (key) return translate(key);
  const shown = shownWeekdays().filter((day) => days.includes(day));
  return shown.map((day) => weekdayName(day, shown.length === 1 ? 'long' : 'short')).join(', ');
}

/** "HH:mm" as the phone's clock says it: "18:30" or "6:30 PM". */
export function timeText(time: string, isClockOf24 = userSet24hFormat()): string {
  const minutes = minutesOfTime(time);
  if (Number.isNaN(minutes)) return '--:--';
  if (isClockOf24) return timeOfMinutes(minutes);
  const hour = Math.floor(minutes / 60) % 24;
  return `${hour % 12 || 12}:${twoDigits(minutes % 60)} ${translate(hour < 12 ? 'KUV_UI.PICKER.AM' : 'KUV_UI.PICKER.PM')}`;
}

/** "12 March", with the year unless it's the current one. An empty string for an invalid date. */
export function dayText(moment: Moment | undefined, today: Moment): string {
  const year = dateOf(moment).getFullYear() === dateOf(today).getFullYear() ? undefined : 'numeric';
  return dateText(moment, { day: 'numeric', month: 'long', year });
}

/** "Today", "Yesterday", or the day. An empty string for an invalid date. Reads a text as the cloud means it. */
export function nearDayText(moment: Moment | undefined, today: Moment): string {
  const at = cloudDateOf(moment);
  const day = isoDay(at);
  if (day === isoDay(today)) return translate('GLOBALS.GENERAL.TODAY');
  const date = dateOf(today);
  const yesterday = new Date(date.getFullYear(), date.getMonth(), date.getDate() - 1);
  return day === isoDay(yesterday) ? translate('GLOBALS.GENERAL.YESTERDAY') : dayText(at, today);
}

/** The same with the time: "Today, 18:30", "12 March, 18:30". */
export function momentText(moment: Moment | undefined, today: Moment): string {
  const day = nearDayText(moment, today);
  return day && `${day}, ${timeText(timeOfDay(cloudDateOf(moment)))}`;
}

import { dateOf, timeOfDay, type Moment } from '@/app/core/dates';
import { MINUTE_MS } from '@/app/core/durations';
import { atTime } from '../../model/firings';

type Checked = { isValid: false } | { isValid: true; formattedText: string; value: string };

const TIME = /^([01]\d|2[0-3]):[0-5]\d$/;

/** Checks a typed "HH:mm" and moves it to the nearest step after `reference`. A time that has passed means tomorrow. */
export const handleBlurValidation =
  (reference: Moment, step: number) =>
  (text: string, now = new Date()): Checked => {
    if (!TIME.test(text)) return { isValid: false };
    const typed = atTime(now, text, atTime(now, text) <= now ? 1 : 0);
    const first = dateOf(reference).getTime();
    const steps = Math.max(0, Math.round((typed.getTime() - first) / MINUTE_MS / step));
    const value = timeOfDay(first + steps * step * MINUTE_MS);
    return { isValid: true, formattedText: value, value };
  };

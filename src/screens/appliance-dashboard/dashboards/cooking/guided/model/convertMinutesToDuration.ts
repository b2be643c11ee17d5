import { twoDigits } from '@/app/core/dates';

/** Formats minutes as "01:30". The hours may exceed 24. */
export const convertMinutesToDuration = (minutes: number) =>
  `${twoDigits(Math.floor(minutes / 60))}:${twoDigits(Math.floor(minutes % 60))}`;

import { twoDigits } from '@/app/core/dates';

/** "01:30". The hours go on beyond a day. */
export const convertMinutesToDuration = (minutes: number) =>
  `${twoDigits(Math.floor(minutes / 60))}:${twoDigits(Math.floor(minutes % 60))}`;

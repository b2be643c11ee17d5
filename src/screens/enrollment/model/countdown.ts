import type { Countdown } from './enrollmentRecords';

/** The time limit for joining the home network and reaching the cloud. */
export const ENROLLMENT_MINUTES = 5;

/** By the clock, as a sleeping phone doesn't tick. */
export function timeUntil(end: number): Countdown {
  const seconds = Math.max(0, Math.ceil((end - Date.now()) / 1000));
  return { minutes: Math.floor(seconds / 60), seconds: seconds % 60 };
}

export const countdownText = ({ minutes, seconds }: Countdown) =>
  [minutes, seconds].map((part) => String(part).padStart(2, '0')).join(':');

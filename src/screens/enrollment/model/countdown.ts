import type { Countdown } from './enrollmentRecords';

/** The time limit for joining the home network and reaching the cloud. */
export const ENROLLMENT_MINUTES = 5;

/** One second less. */
export const updateEnrollmentTimer = ({ minutes, seconds }: Countdown): Countdown =>
  seconds > 0 || minutes === 0 ? { minutes, seconds: Math.max(seconds - 1, 0) } : { minutes: minutes - 1, seconds: 59 };

export const countdownText = ({ minutes, seconds }: Countdown) =>
  [minutes, seconds].map((part) => String(part).padStart(2, '0')).join(':');

import { hoursAndMinutes } from '@/app/core/durations';

/** "2h 5m", and nothing at all for no time. */
export const convertMinutesToHHMM = (minutes: number) => (minutes > 0 ? hoursAndMinutes(minutes) : '');

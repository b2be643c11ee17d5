import { hoursAndMinutes } from '@/app/core/durations';

/** "2h 5m". Empty for 0. */
export const convertMinutesToHHMM = (minutes: number) => (minutes > 0 ? hoursAndMinutes(minutes) : '');

import { getCalendars } from 'expo-localization';

/** True for "HH:mm", false for "hh:mm A". */
export const userSet24hFormat = (): boolean => getCalendars()[0].uses24hourClock ?? true;

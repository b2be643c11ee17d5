import { getCalendars, getLocales } from 'expo-localization';

export const localeGetTemperatureUnit = (): 'celsius' | 'fahrenheit' => getLocales()[0].temperatureUnit ?? 'celsius';

/** True for "HH:mm", false for "hh:mm A". */
export const userSet24hFormat = (): boolean => getCalendars()[0].uses24hourClock ?? true;

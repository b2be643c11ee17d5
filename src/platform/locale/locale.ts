import { getLocales } from 'expo-localization';
import type { DeviceLocale } from './types';

export const locale: DeviceLocale = {
  country: () => getLocales()[0]?.regionCode?.toUpperCase() ?? undefined,
  language: () => getLocales()[0]?.languageCode ?? 'en',
};

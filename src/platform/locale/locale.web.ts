import type { DeviceLocale } from './types';

const preferred = () => new Intl.Locale(navigator.language || 'en');

export const locale: DeviceLocale = {
  country: () => preferred().region?.toUpperCase(),
  language: () => preferred().language,
};

import type { DeviceLocale } from './types';

const tag = () => navigator.language || 'en';
const preferred = () => new Intl.Locale(tag());

export const locale: DeviceLocale = {
  country: () => preferred().region?.toUpperCase(),
  language: () => preferred().language,
  tag,
  announce(language) {
    document.documentElement.lang = language;
  },
  subscribe(listener) {
    globalThis.addEventListener?.('languagechange', listener);
    return () => globalThis.removeEventListener?.('languagechange', listener);
  },
};

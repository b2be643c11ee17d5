/*
 * Answers from the browser's preferred language, which is parsed anew at each call, so a language
 * changed while the page is open counts at once. A tag that can't be parsed counts as "en", which
 * names no region: the country is then undefined.
 */
import type { DeviceLocale } from './types';

/** Some systems name a language that doesn't exist, such as "C". */
const preferred = () => {
  try {
    return new Intl.Locale(navigator.language);
  } catch {
    return new Intl.Locale('en');
  }
};

export const locale: DeviceLocale = {
  country: () => preferred().region?.toUpperCase(),
  language: () => preferred().language,
  tag: () => preferred().toString(),
  announce(language) {
    document.documentElement.lang = language;
  },
  subscribe(listener) {
    globalThis.addEventListener?.('languagechange', listener);
    return () => globalThis.removeEventListener?.('languagechange', listener);
  },
};

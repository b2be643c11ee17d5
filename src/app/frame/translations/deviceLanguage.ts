import { locale } from '@/platform/locale/locale';

/** The device's language as the app names languages, or its whole locale. */
export const LanguageMode = { shrunk: 'shrunk', complete: 'complete' } as const;
export type LanguageMode = (typeof LanguageMode)[keyof typeof LanguageMode];

/** The value at the start. `useLocalizationChange` reports later changes. */
export const LocalLanguageCode = locale.language();
/** The language alone; "zh-hk" for Chinese that names its script or comes with an underscore. */
export const shrunkLanguage = (identifier: string): string =>
  /^zh(-Ha|_)/.test(identifier) ? 'zh-hk' : identifier.replace(/[-_].*/, '');

export const getDeviceLang = (mode: LanguageMode): string =>
  mode === 'shrunk' ? shrunkLanguage(locale.tag()) : locale.tag();

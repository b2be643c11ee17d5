import { getCalendars, getLocales } from 'expo-localization';

/** The device's settings for numbers, temperatures and times. */
const preferred = () => getLocales()[0];

/** @public */
export const localGetCountry = (): string | undefined => preferred().regionCode ?? undefined;

export const localeGetTemperatureUnit = (): 'celsius' | 'fahrenheit' => preferred().temperatureUnit ?? 'celsius';

/** True for "HH:mm", false for "hh:mm A". */
export const userSet24hFormat = (): boolean => getCalendars()[0].uses24hourClock ?? true;

/** The best match for the device's languages: the same tag, or the first of the same language. @public */
export function bestAvailableLanguage(tags: Readonly<Record<string, string>>) {
  const available = Object.values(tags);
  const languageOf = (tag: string) => tag.split(/[-_]/)[0];
  for (const { languageTag, textDirection } of getLocales()) {
    const best =
      available.find((tag) => tag === languageTag) ??
      available.find((tag) => languageOf(tag) === languageOf(languageTag));
    if (best) return { languageTag: best, isRTL: textDirection === 'rtl' };
  }
  return undefined;
}

import { getCalendars, getLocales } from 'expo-localization';

/** How the device's owner writes numbers, temperatures and times. */
const preferred = () => getLocales()[0];

export const localGetCountry = (): string | undefined => preferred().regionCode ?? undefined;

export const localeGetNumberFormatSettings = () => ({
  decimalSeparator: preferred().decimalSeparator ?? '.',
  groupingSeparator: preferred().digitGroupingSeparator ?? ',',
});

export const localeGetTemperatureUnit = (): 'celsius' | 'fahrenheit' => preferred().temperatureUnit ?? 'celsius';

/** "HH:mm" then, else "hh:mm A". */
export const userSet24hFormat = (): boolean => getCalendars()[0].uses24hourClock ?? true;

/** The tag that serves the owner best: the same one, or the first of the same language. */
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

import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { locale } from '@/platform/locale/locale';
import { getDeviceLang } from './deviceLanguage';

/** Hands over the device's language, at once and whenever its owner has chosen another. */
export function useLocalizationChange(callback: (language: string) => void) {
  const tell = useEffectEvent(() => callback(getDeviceLang('shrunk')));
  useEffect(() => {
    tell();
    return locale.subscribe(() => tell());
  }, []);
}

/** Draws the component anew when the device's locale changes, and gives the locale. */
export function useLocaleChangeListener() {
  useSyncExternalStore(locale.subscribe, locale.tag);
  return locale;
}

import { useEffect, useEffectEvent } from 'react';
import { locale } from '@/platform/locale/locale';
import { getDeviceLang } from './deviceLanguage';

/** Calls back with the device's language, at once and after every change in the device's settings. */
export function useLocalizationChange(callback: (language: string) => void) {
  const tell = useEffectEvent(() => callback(getDeviceLang('shrunk')));
  useEffect(() => {
    tell();
    return locale.subscribe(() => tell());
  }, []);
}

import { getLocales } from 'expo-localization';
import { appState } from '../app-state/appState';
import type { DeviceLocale } from './types';

const tag = () => getLocales()[0]?.languageTag ?? 'en';

export const locale: DeviceLocale = {
  country: () => getLocales()[0]?.regionCode?.toUpperCase() ?? undefined,
  language: () => getLocales()[0]?.languageCode ?? 'en',
  tag,
  announce() {},
  subscribe(listener) {
    let last = tag();
    // The language is chosen in the system's settings, so the app was away meanwhile.
    return appState.subscribe(() => {
      if (tag() === last) return;
      last = tag();
      listener();
    });
  },
};

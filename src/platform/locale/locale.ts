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
    // There's no event for it. The language is changed in the system's settings, so comparing when the app returns is
    // enough.
    return appState.subscribe(() => {
      if (tag() === last) return;
      last = tag();
      listener();
    });
  },
};

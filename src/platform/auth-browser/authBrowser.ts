/*
 * Signs in through the system's browser session and recognises the redirect by its prefix. It can
 * arrive in three ways: as the result of `open`, as the URL that started the app, or as a link
 * event while the app runs.
 */
import { openAuthSessionAsync } from 'expo-web-browser';
import { Linking } from 'react-native';
import type { AuthBrowser } from './types';

const redirectUri = 'kuv://signed-in';

export const authBrowser: AuthBrowser = {
  redirectUri,
  async open(url) {
    const result = await openAuthSessionAsync(url, redirectUri);
    return result.type === 'success' ? result.url : undefined;
  },
  // Android may end the app while it's behind the browser.
  async takeReturn() {
    const url = await Linking.getInitialURL();
    return url?.startsWith(redirectUri) ? url : undefined;
  },
  onLateReturn(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      if (url.startsWith(redirectUri)) listener(url);
    });
    return () => subscription.remove();
  },
};

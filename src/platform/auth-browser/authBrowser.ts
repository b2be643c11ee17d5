import { openAuthSessionAsync } from 'expo-web-browser';
import type { AuthBrowser } from './types';

const redirectUri = 'kuv://signed-in';

export const authBrowser: AuthBrowser = {
  redirectUri,
  async open(url) {
    const result = await openAuthSessionAsync(url, redirectUri);
    return result.type === 'success' ? result.url : undefined;
  },
  takeReturn: () => undefined,
};

import { Linking } from 'react-native';
import { authBrowser } from '../auth-browser/authBrowser';
import type { Links } from './types';

export const links: Links = {
  async takeLaunchUrl() {
    const url = (await Linking.getInitialURL()) ?? null;
    // The redirect from another service's sign-in page is handled by the sign-in.
    return url?.startsWith(authBrowser.redirectUri) ? null : url;
  },
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};

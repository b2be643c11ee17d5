import { Linking } from 'react-native';
import type { Links } from './types';

let launchUrl: string | null = null;

export const links: Links = {
  async takeLaunchUrl() {
    const url = (await Linking.getInitialURL()) ?? null;
    // A window that Android makes anew has the former one's link.
    if (url === launchUrl) return null;
    launchUrl = url;
    return url;
  },
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};

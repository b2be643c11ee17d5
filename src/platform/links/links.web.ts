import { authBrowser } from '../auth-browser/authBrowser';
import type { Links } from './types';

export const links: Links = {
  /** The page's own address. It's put back to the app's, so that a reload doesn't open the link again. */
  async takeLaunchUrl() {
    const { href, pathname } = window.location;
    // The way back from another account is the sign-in's business.
    if (pathname === '/' || href.startsWith(authBrowser.redirectUri)) return null;
    window.history.replaceState(null, '', '/');
    return href;
  },
  // Every other link loads the page anew.
  subscribe: () => () => {},
};

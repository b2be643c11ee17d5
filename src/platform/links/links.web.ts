import { authBrowser } from '../auth-browser/authBrowser';
import type { Links } from './types';

export const links: Links = {
  /** The page's own URL. It's reset to the app's root, so that a reload doesn't open the link again. */
  async takeLaunchUrl() {
    const { href, pathname } = window.location;
    // The redirect from another service's sign-in page is handled by the sign-in.
    if (pathname === '/' || href.startsWith(authBrowser.redirectUri)) return null;
    window.history.replaceState(null, '', '/');
    return href;
  },
  // Every other link reloads the page.
  subscribe: () => () => {},
};

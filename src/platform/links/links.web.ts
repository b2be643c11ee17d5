import { authBrowser } from '../auth-browser/authBrowser';
import type { Links } from './types';

export const links: Links = {
  /** The page's own URL. It's reset to the app's root, so that a reload doesn't open the link again. */
  async takeLaunchUrl() {
    const { href, pathname, search } = window.location;
    // The redirect from another service's sign-in page is handled by the sign-in.
    if (href.startsWith(authBrowser.redirectUri)) return null;
    // A promotion's link may name no page.
    if (pathname === '/' && !new URLSearchParams(search).has('campaignSlug')) return null;
    window.history.replaceState(null, '', '/');
    return href;
  },
  // Every other link reloads the page.
  subscribe: () => () => {},
};

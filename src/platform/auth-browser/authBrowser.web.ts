import type { AuthBrowser } from './types';

const PATH = '/signed-in';

export const authBrowser: AuthBrowser = {
  get redirectUri() {
    return window.location.origin + PATH;
  },
  open(url) {
    window.location.assign(url);
    // Who goes back in the browser finds the app as it was left.
    return new Promise((resolve) => {
      window.addEventListener('pageshow', () => resolve(undefined), { once: true });
    });
  },
  takeReturn() {
    if (window.location.pathname !== PATH) return undefined;
    const { href } = window.location;
    window.history.replaceState(null, '', '/');
    return href;
  },
};

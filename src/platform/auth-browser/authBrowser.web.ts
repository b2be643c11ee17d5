import type { AuthBrowser } from './types';

const PATH = '/signed-in';

export const authBrowser: AuthBrowser = {
  get redirectUri() {
    return window.location.origin + PATH;
  },
  open(url) {
    window.location.assign(url);
    // Going back in the browser restores this page from its cache: the person has cancelled.
    return new Promise((resolve) => {
      window.addEventListener('pageshow', () => resolve(undefined), { once: true });
    });
  },
  async takeReturn() {
    if (window.location.pathname !== PATH) return undefined;
    const { href } = window.location;
    window.history.replaceState(null, '', '/');
    return href;
  },
  onLateReturn: () => () => {},
};

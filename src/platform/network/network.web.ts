/*
 * Passes on the browser's own events for a lost and a regained connection. Without a window, as
 * when rendering on a server, there is nothing to listen to.
 */
import type { Network } from './types';

export const network: Network = {
  subscribe(listener) {
    if (typeof window === 'undefined') return () => {};
    const online = () => listener(true);
    const offline = () => listener(false);
    window.addEventListener('online', online);
    window.addEventListener('offline', offline);
    return () => {
      window.removeEventListener('online', online);
      window.removeEventListener('offline', offline);
    };
  },
};

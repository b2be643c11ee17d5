/*
 * Derives the connectivity from the browser's navigator. Readings and notifications share one
 * function, so a listener gets the state as it is when the event fires.
 */
import type { Connectivity, ConnectivityState } from './types';

/** Some browsers don't have these properties. */
const told = () => navigator as { onLine?: boolean; connection?: { type?: string; saveData?: boolean } };

/**
 * A browser that doesn't tell whether it is online counts as connected. With onLine false the type
 * is "none", whatever the connection claims.
 */
function readNow(): ConnectivityState {
  const { onLine, connection } = told();
  const isConnected = onLine ?? true;
  const type = isConnected ? (connection?.type ?? 'unknown') : 'none';
  return { type, isConnected, isInternetReachable: isConnected };
}

const EVENTS = ['online', 'offline'];

export const connectivity: Connectivity = {
  read: async () => readNow(),
  savesData: () => told().connection?.saveData ?? false,
  subscribe(listener) {
    // Without a window, as when rendering outside a browser, there is nothing to listen to.
    if (typeof window === 'undefined') return () => {};
    // Adding and removing need the same function object, or the listeners would stay.
    const tell = () => listener(readNow());
    for (const event of EVENTS) window.addEventListener(event, tell);
    return () => {
      for (const event of EVENTS) window.removeEventListener(event, tell);
    };
  },
};

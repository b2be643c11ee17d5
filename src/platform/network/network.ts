import { connectivity } from '../connectivity/connectivity';
import type { ConnectivityState } from '../connectivity/types';
import type { Network } from './types';

/** Android tells only a moment after joining a network that it leads to the internet. */
const JOINING_MS = 5000;

export const network: Network = {
  subscribe(listener) {
    let last: ConnectivityState | undefined;
    let toldAt = 0;
    return connectivity.subscribe((state) => {
      const isOther = state.isConnected !== last?.isConnected || state.type !== last.type;
      const isReachedAgain = state.isInternetReachable && !last?.isInternetReachable;
      last = state;
      if (!isOther && !(isReachedAgain && Math.abs(Date.now() - toldAt) > JOINING_MS)) return;
      toldAt = Date.now();
      listener(state.isConnected);
    });
  },
};

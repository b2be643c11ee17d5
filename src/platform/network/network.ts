import { connectivity } from '../connectivity/connectivity';
import type { ConnectivityState } from '../connectivity/types';
import type { Network } from './types';

export const network: Network = {
  subscribe(listener) {
    let last: ConnectivityState | undefined;
    return connectivity.subscribe((state) => {
      const isOther = state.isConnected !== last?.isConnected || state.type !== last.type;
      const isReachedAgain = state.isInternetReachable && !last?.isInternetReachable;
      last = state;
      if (isOther || isReachedAgain) listener(state.isConnected);
    });
  },
};

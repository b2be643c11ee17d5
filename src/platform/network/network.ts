import { connectivity } from '../connectivity/connectivity';
import type { ConnectivityState } from '../connectivity/types';
import type { Network } from './types';

/** Android tells only a moment after joining a network that it leads to the internet. */
const JOINING_MS = 5000;

export const network: Network = {
  subscribe(listener) {
    let last: ConnectivityState | undefined;
    let toldAt = 0;
    function hear(state: ConnectivityState) {
      const isOther = state.isConnected !== last?.isConnected || state.type !== last.type;
      const isReachedAgain = state.isInternetReachable && !last?.isInternetReachable;
      last = state;
      if (!isOther && !(isReachedAgain && Math.abs(Date.now() - toldAt) > JOINING_MS)) return;
      toldAt = Date.now();
      listener(state.isConnected);
    }
    // Phones soon repeat the state that they were in at the beginning, which is no news.
    const begun = connectivity.read().then(
      (state) => void (last = state),
      () => undefined,
    );
    return connectivity.subscribe((state) => void begun.then(() => hear(state)));
  },
};

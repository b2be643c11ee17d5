import { connectivity } from '../connectivity/connectivity';
import type { Network } from './types';

export const network: Network = {
  subscribe(listener) {
    let last: string | undefined;
    return connectivity.subscribe(({ type, isConnected }) => {
      const current = isConnected ? type : 'none';
      if (current === last) return;
      last = current;
      listener(isConnected);
    });
  },
};

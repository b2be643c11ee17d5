import type { Store } from '@reduxjs/toolkit';
import type { ReactNode } from 'react';
import { Provider, useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { subscribeToAppliance } from '../state/applianceListeners';

/**
 * For one of many cards that each show a single appliance: within it, selectors don't run when nothing has changed but
 * other appliances' data.
 */
export function ApplianceScope({ macAddress, children }: { macAddress: string; children: ReactNode }) {
  const store = useStore<AppState>();
  const scoped: Store<AppState> = {
    ...store,
    subscribe: (listener) => subscribeToAppliance(store, macAddress, listener),
  };
  return <Provider store={scoped}>{children}</Provider>;
}

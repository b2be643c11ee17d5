/*
 * Checks on a real store with the registered subsystem that a failed command removes one heater's
 * stored eco choice.
 */
import { expect, test, vi } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { waterHeaters } from './register';
import { hpwhSlice } from './state/hpwhSlice';

test('a failed command takes back the eco choice of its own heater only', async () => {
  const store = createKuvStore();
  store.register([waterHeaters]);
  // Two heaters, so that clearing the whole table would fail the test.
  store.dispatch(hpwhSlice.actions.storeHpwhEcoParams({ cellar: { days: 5 }, attic: { days: 2 } }));
  // The payload has just the address, which is all the epic reads.
  store.dispatch({ type: appliancesSlice.actions.commandFailed.type, payload: { macAddress: 'cellar' } });
  await vi.waitFor(() =>
    expect(hpwhSlice.selectors.getHpwhEcoParams(store.getState())).toEqual({ attic: { days: 2 } }),
  );
});

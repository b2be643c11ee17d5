/*
 * Checks that a temperature change travels through the storage into the slice, and that a removed
 * entry is read back as null. Both steps are asynchronous, so the expectations are retried.
 */
import { expect, test, vi } from 'vitest';
import { withCloud } from '../../../../../cloud/test/withCloud';
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { storage } from '@/platform/storage/storage';
import { refrigeratorSlice } from './state/refrigeratorSlice';

const world = withCloud();
const { actions, selectors } = refrigeratorSlice;
const direction = () => selectors.getTemperatureDirection(world.store.getState());

test('the slice contains the stored direction', async () => {
  const change = { direction: 'decreasing', timeStamp: 1000 } as const;
  world.store.dispatch(actions.setTemperatureDirection(change));
  await vi.waitFor(() => expect(direction()).toEqual(change));

  // Removed directly in the storage, without an action, so the slice can only become null by
  // reading it again.
  await storage.removeItem(AsyncStorageKeys.TEMPERATURE_DIRECTION);
  world.store.dispatch(actions.retrieveTemperatureDirection());
  await vi.waitFor(() => expect(direction()).toBeNull());
});

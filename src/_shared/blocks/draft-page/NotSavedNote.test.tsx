import { expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { utilsSlice } from '@/services/state/utilsSlice';
import { NotSavedNote } from './NotSavedNote';

test.each([
  [true, true],
  [false, false],
])('offline: %s. The connection is blamed: %s', (isOffline, isBlamed) => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [utilsSlice] }]);
  store.dispatch(utilsSlice.actions.setDeviceIsConnected(!isOffline));
  expect(drawOnce(store, <NotSavedNote />).includes('Offline description')).toBe(isBlamed);
});

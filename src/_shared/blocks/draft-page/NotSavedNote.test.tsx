/*
 * Draws the note once for each answer, with the connection set in a real store, and looks for the
 * expected text.
 */
import { expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { utilsSlice } from '@/services/state/utilsSlice';
import { NotSavedNote } from './NotSavedNote';

test.each([
  [false, false, 'Not saved description'],
  [false, true, 'Offline description'],
  [null, true, 'Unconfirmed description'],
  [true, false, undefined],
  [undefined, false, undefined],
])('after the answer %s, offline: %s, it says: %s', (outcome, isOffline, said) => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [utilsSlice] }]);
  store.dispatch(utilsSlice.actions.setDeviceIsConnected(!isOffline));
  const drawn = drawOnce(store, <NotSavedNote outcome={outcome} />);
  // Without an expected text, the note has to draw nothing at all.
  expect(said ? drawn.includes(said) : drawn === '').toBe(true);
});

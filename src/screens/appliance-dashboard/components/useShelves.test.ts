/*
 * Checks the status of both shelves on a store where reading the favourites has failed.
 */
import { expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { programsSlice } from '@/programs/state/programsSlice';
import { useShelves } from './useShelves';

test('programs that couldn’t be loaded have "failed", and aren’t missing', () => {
  const store = createKuvStore();
  store.register(subsystems.map(({ name, slices }) => ({ name, slices })));
  store.register([{ name: 'test', slices: [programsSlice] }]);
  store.dispatch(programsSlice.actions.failToReadFavourites());
  // Only the favourites were reported as failed. The last commands count as failed because there
  // is no history and no loader is on.
  expect(valueOnce(store, () => useShelves('a'))).toMatchObject({
    last: { status: 'failed' },
    favourites: { status: 'failed' },
  });
});

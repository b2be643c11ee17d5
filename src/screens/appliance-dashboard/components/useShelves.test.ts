import { expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { programsSlice } from '@/programs/state/programsSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { useShelves } from './useShelves';

test.each([
  [true, 'failed'],
  [false, 'offline'],
])('with a network (%s), programs that couldn’t be loaded are "%s"', (isConnected, status) => {
  const store = createKuvStore();
  store.register(subsystems.map(({ name, slices }) => ({ name, slices })));
  store.register([{ name: 'test', slices: [programsSlice] }]);
  store.dispatch(programsSlice.actions.failToReadFavourites());
  store.dispatch(utilsSlice.actions.setDeviceIsConnected(isConnected));
  expect(valueOnce(store, () => useShelves('a'))).toMatchObject({ last: { status }, favourites: { status } });
});

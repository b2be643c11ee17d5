/*
 * Checks which cards the selector picks from a stored list, and in which order.
 */
import { expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { configSlice } from '@/services/configuration/state/configSlice';
import { getInstallerCards } from './getInstallerCards';

test('an installer who may still watch is shown below the one of an assistance centre', () => {
  const card = (id: string, status: string, dealer: object | null) => ({
    id,
    status,
    installer: { type: 'STANDARD' as const, dealer },
  });
  // The centre comes last here but first in the result. The open request is dropped, while the
  // installer's own card stays because it is authorized.
  const cards = [card('own', 'AUTHORIZED', null), card('open', 'PENDING', null), card('centre', 'AUTHORIZED', {})];
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [configSlice] }]);
  store.dispatch(configSlice.actions.setRemoteMonitoring({ payload: { cards } }));
  expect(getInstallerCards(store.getState())?.map(({ id }) => id)).toEqual(['centre', 'own']);
});

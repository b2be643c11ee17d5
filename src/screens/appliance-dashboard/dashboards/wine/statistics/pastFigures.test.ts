/*
 * Tests when figures may be compared with those of a month ago: first with a history loaded in
 * part and then whole from the test cloud, then with a history stored by hand and rendered in the
 * value header.
 */
import { createElement } from 'react';
import { expect, test, vi } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { withCloud } from '../../../../../../cloud/test/withCloud';
import { wholeWine } from '../model/wholeWine';
import { getPastFigures } from '../state/statisticsSelectors';
import { getActivities } from '../state/wineSelectors';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { CellarValueHeader } from './value/components/CellarValueHeader';

const world = withCloud();
const { actions } = wineCellarSlice;
const state = () => world.store.getState();

test('figures are only compared when the whole history is loaded', async () => {
  const { macAddress } = world.applianceOf('WC');
  world.store.dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));
  world.store.dispatch(actions.retrieveAllActivities({ limit: 10 }));
  // The appliance needs more than ten activities, otherwise this first page would already be the
  // whole history.
  await vi.waitFor(() => expect(getActivities(state())).toHaveLength(10));
  expect(getPastFigures(state())).toBeUndefined();

  // Asks for the whole history, after which the past figures become available.
  world.store.dispatch(actions.retrieveAllActivities({ fromStats: true }));
  await vi.waitFor(() => expect(getPastFigures(state())).toBeDefined());
});

test('a first rating is no rise', () => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice, wineCellarSlice] }]);
  store.dispatch(appliancesSlice.actions.setActiveApplianceId('a'));
  const wine = { wineId: 'new', name: 'Barolo', quantity: 1, price: 12, rating: 4 };
  // Added just now, so a month ago the cellar was empty.
  const added = { ...wine, id: '1', typeActivity: 'ADDED' as const, createdAt: new Date().toISOString() };
  // One activity of a total of one counts as a whole history, without which there would be nothing
  // to compare.
  const data = { activities: [added], total: 1 };
  store.dispatch(actions.storeAllActivities({ macAddress: 'a', data, filteredActivities: false }));
  store.dispatch(actions.storeAllWines({ macAddress: 'a', wines: [wholeWine({ ...wine, id: 'new' })] }));
  const text = drawOnce(store, createElement(CellarValueHeader));
  // One bottle at 12 against a past value of 0.
  expect(text).toContain('+12.00€');
  // There was no rating to compare with, so 4.0 mustn't appear as a rise.
  expect(text).not.toContain('+4.0');
});

import { expect, test, vi } from 'vitest';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { withCloud } from '../../../../../../cloud/test/withCloud';
import { getActivities } from '../state/wineSelectors';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { getPastFigures } from './state/monthAgo';

const world = withCloud();
const { actions } = wineCellarSlice;
const state = () => world.store.getState();

test('figures are only compared when the whole history is loaded', async () => {
  const { macAddress } = world.applianceOf('WC');
  world.store.dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));
  world.store.dispatch(actions.retrieveAllActivities({ limit: 10 }));
  await vi.waitFor(() => expect(getActivities(state())).toHaveLength(10));
  expect(getPastFigures(state())).toBeUndefined();

  world.store.dispatch(actions.retrieveAllActivities({ fromStats: true }));
  await vi.waitFor(() => expect(getPastFigures(state())).toBeDefined());
});

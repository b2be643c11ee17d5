/*
 * Checks which series the microwave flow sends along when it asks for a proposal.
 */
import { expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { microwaveFlow } from './microwaveFlow';

// The first row has both names and the series wins; the second has only the version, which then
// takes its place.
test.each([
  [{ series: 'kivra', seriesVersion: 'kivra7' }, 'kivra'],
  [{ seriesVersion: 'kivra7' }, 'kivra7'],
])('a proposal is asked for by the series of %o: %s', (named, series) => {
  // The facts come from a real store, so the selector is tested together with `asks`.
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice] }]);
  const { storeAppliances, setActiveApplianceId } = appliancesSlice.actions;
  store.dispatch(storeAppliances([{ macAddress: 'm', applianceTypeName: 'MW', ...named }]));
  store.dispatch(setActiveApplianceId('m'));
  expect(microwaveFlow.asks?.(microwaveFlow.select(store.getState()), {})).toEqual({ series });
});

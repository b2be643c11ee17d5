import { expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { hobs } from '@/appliances/catalogue/families/hobs';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { machineOf } from '@/programs/engine/test/machineOf';
import { getIsCookingRecipe } from './recipeInProgress';

test.each([
  [{ prName: 'IOT_RECIPE' }, '200', true],
  [{ prName: 'IOT_RECIPE', prCode: '214' }, '214', true],
  [{ prName: 'IOT_RECIPE', prCode: '214' }, '200', false],
  [{ prName: 'UNKNOWN' }, '0', false],
])('a hob cooks the recipe with %j if a zone reports the code %s: %s', (program, prCodeZ2, isCooking) => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice] }]);
  const { storeAppliances, storeApplianceCommands, setActiveApplianceId } = appliancesSlice.actions;
  const { appliance, commands } = machineOf({ ...hobs.kivra6, status: { ...hobs.kivra6.status, prCodeZ2 } });
  const { macAddress: applianceId } = appliance;
  store.dispatch(storeAppliances([appliance]));
  store.dispatch(storeApplianceCommands({ applianceId, commands }));
  store.dispatch(setActiveApplianceId(applianceId));
  expect(getIsCookingRecipe(store.getState(), { idRef: '14#IH', ...program })).toBe(isCooking);
});

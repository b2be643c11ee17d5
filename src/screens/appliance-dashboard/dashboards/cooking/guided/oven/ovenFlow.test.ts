/*
 * Checks what `ovenFlow` tells the service about an oven. A real store is filled with an appliance
 * and its commands, and the flow's own `select` and `asks` are run one after the other, as no page
 * is needed for this.
 */
import { expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { ovens } from '@/appliances/catalogue/families/ovens';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { machineOf } from '@/programs/engine/test/machineOf';
import { ovenFlow } from './ovenFlow';

test.each([
  ['qemSteam', {}, { series: 'qem_steam', probe: false }],
  ['qem', { probe: '7' }, { series: 'qem', probe: true }],
] as const)('from a page with the model %s and %j the service is told %j', (model, params, told) => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice] }]);
  const { storeAppliances, storeApplianceCommands, setActiveApplianceId } = appliancesSlice.actions;
  const { appliance, commands } = machineOf(ovens[model]);
  const { macAddress: applianceId } = appliance;
  store.dispatch(storeAppliances([appliance]));
  // Only its programs tell that it has steam.
  store.dispatch(storeApplianceCommands({ applianceId, commands: { ...commands, applianceModel: undefined } }));
  // The facts are those of the active oven, so it has to be set before `select` runs.
  store.dispatch(setActiveApplianceId(applianceId));
  // `asks` is optional in a flow. If it were missing, the call would give undefined and the
  // comparison would fail.
  expect(ovenFlow.asks?.(ovenFlow.select(store.getState()), params)).toEqual(told);
});

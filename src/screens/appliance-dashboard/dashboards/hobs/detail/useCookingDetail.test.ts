/*
 * Checks the duration that useCookingDetail gives for a person's own recipe with two steps. The
 * store gets the recipe first, then the hook runs once against it with route parameters that name
 * the recipe but no coil, so no running zone affects the result.
 */
import { expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { programsSlice } from '@/programs/state/programsSlice';
import { hobsSlice } from '../../cooking/state/hobsSlice';
import { useCookingDetail } from './useCookingDetail';

// The first step takes 2 minutes, so 240 more give 4h 2m and 20 more give 22m. In the first two
// rows the recipe holds 0 for the last step, and adding up its steps alone would give only 2
// minutes.
test.each([
  ['the core', { prPhase2_Time: '240', prPhase2_Temp: '80', probe: '1' }, 0, '4h 2m'],
  ['the temperature of jam', { prPhase2_Time: '240', prPhase2_Temp: '105', probe: '1' }, 0, '4h 2m'],
  ['its time', { prPhase2_Time: '20' }, 20, '22m'],
])('an own recipe whose last step ends by %s takes as long as its command', (_, last, duration, told) => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice, hobsSlice, programsSlice] }]);
  const steps = [
    { power: 7, duration: 2 },
    { power: 2, duration },
  ];
  store.dispatch(hobsSlice.actions.storeUcreateRecipe({ id: 'own', applianceType: 'IH', steps }));
  const parameters = { prPhase1_Power: '7', prPhase1_Time: '2', prPhase2_Power: '2', ...last };
  const program = { parameters, ancillaryParameters: {} };
  const command = { commandName: 'startProgram', applianceMacAddress: 'a', sendCommandPayload: program } as const;
  const durationGuidedCooking = 2 + Number(last.prPhase2_Time);
  const params = { command, isUcreate: true, recipeId: 'own', durationGuidedCooking };
  expect(valueOnce(store, () => useCookingDetail(params, program)).duration).toBe(told);
});

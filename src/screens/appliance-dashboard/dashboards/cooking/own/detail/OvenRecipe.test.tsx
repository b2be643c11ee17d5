/*
 * Checks the note above the start button that tells the longest heating time. The oven's page is
 * drawn once with the probe and once without, from the same store and step, so that the probe
 * alone makes the difference. The store has to hold the active appliance and its commands first,
 * because the time comes from what the oven's program offers.
 */
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { expect, test, vi } from 'vitest';
import { addTexts } from '@/app/core/translate';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { ovens } from '@/appliances/catalogue/families/ovens';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { machineOf } from '@/programs/engine/test/machineOf';
import { ovenFeaturesSlice } from '../../../ovens/state/ovenFeaturesSlice';
import { hobsSlice } from '../../state/hobsSlice';
import { OvenRecipe } from './OvenRecipe';
import type { RecipePage } from './RecipePage';

// A page's foot can only be drawn in a browser.
vi.mock('./RecipePage', () => ({
  // Returns just the children of the foot, which is where the oven's page puts the note.
  RecipePage: ({ buttons }: ComponentProps<typeof RecipePage>) => buttons?.children,
}));

const { storeAppliances, storeApplianceCommands, setActiveApplianceId } = appliancesSlice.actions;
const navigation = { isFocused: () => true, addListener: () => () => {} } as never;

test('an own recipe with the probe tells before its start for how long the oven may heat', () => {
  addTexts({ 'COOKING_DETAIL.AT_MOST': 'At most {{time}}' });
  const { appliance, commands } = machineOf(ovens.qemProbe);
  const store = createKuvStore();
  store.register([...subsystems, { name: 'test', slices: [hobsSlice, ovenFeaturesSlice] }]);
  store.dispatch(storeAppliances([appliance]));
  store.dispatch(storeApplianceCommands({ applianceId: appliance.macAddress, commands }));
  store.dispatch(setActiveApplianceId(appliance.macAddress));
  const step = { cookingProgram: 'PROGRAMS.OV.ROAST_MEAT', temperature: 190, duration: 75, temperatureTargetProbe: 70 };
  const pageOf = (isProbeSelected: boolean) =>
    drawOnce(
      store,
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={{ key: 'a', name: 'RecipeCustomDetail' }}>
          <OvenRecipe recipe={{ id: 'a', name: 'Pork', listRecipe: [step], isProbeSelected }} appliance={appliance} />
        </NavigationRouteContext>
      </NavigationContext>,
    );
  // The step's own 75 minutes would read 1h 15m. With the probe the request takes the longest time
  // offered instead, here 300 minutes.
  expect(pageOf(true)).toContain('At most 5h');
  expect(pageOf(false)).not.toContain('At most');
});

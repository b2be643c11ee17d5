/*
 * Draws the microwave's proposal page for a chicken with a low and a high probe temperature, and
 * checks that the warning appears for the low one only. The store is filled as the page needs it:
 * a connected, active appliance with its commands, then the answers and the cycle suggested for
 * them.
 */
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { expect, test, vi } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { microwaves } from '@/appliances/catalogue/families/ovens';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { machineOf } from '@/programs/engine/test/machineOf';
import { guidedAnswer } from '@/services/clients/guided/guidedAnswer';
import { recipesSlice } from '../../state/recipesSlice';
import { SuggestedProgramEverydayCookingMW } from './SuggestedProgramEverydayCookingMW';

// The foot can only be drawn in a browser.
vi.mock('../step/GuidedFoot', () => ({ GuidedFoot: ({ caution }: { caution?: string }) => caution }));

/**
 * Just enough navigation for the hooks: always focused, and subscribing returns a function that
 * unsubscribes.
 */
const navigation = { isFocused: () => true, addListener: () => () => {} } as never;

// The two rows lie on either side of the chicken's core temperature: 40 is below it, 78 is not.
test.each([
  [40, true],
  [78, false],
])('who lets a chicken end at %i °C reads beside the start that it’s raw then: %s', (probeTemperature, isWarned) => {
  const store = createKuvStore();
  // The epics are taken out, so the store gets the subsystems without their side effects.
  store.register(subsystems.map(({ epics: _, ...subsystem }) => subsystem));
  store.register([{ name: 'test', slices: [recipesSlice] }]);
  const { actions } = appliancesSlice;
  const { appliance, commands } = machineOf(microwaves.combi);
  const { macAddress } = appliance;
  store.dispatch(actions.storeAppliances([{ ...appliance, connectionStatus: { category: 'CONNECTED' } }]));
  store.dispatch(actions.storeApplianceCommands({ applianceId: macAddress, commands }));
  // The page reads its program and probe from the active appliance, so one must be set.
  store.dispatch(actions.setActiveApplianceId(macAddress));
  const selectedOptions = { foodCategory: 'MEAT', subCategory: 'CHICKEN', weight: 900, probe: true, probeTemperature };
  // The cycle is computed from the same options that are stored beside it, which keeps answers and
  // proposal consistent.
  const { suggestedCycle } = guidedAnswer({ applianceType: 'MW', ...selectedOptions });
  store.dispatch(recipesSlice.actions.storeGuidedCooking({ MW: { selectedOptions, suggestedCycle } }));

  const page = drawOnce(
    store,
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={{ key: 'a', name: 'SuggestedProgramEverydayCookingMW' }}>
          <SuggestedProgramEverydayCookingMW />
        </NavigationRouteContext>
      </NavigationContext>
    </SafeAreaInsetsContext>,
  );
  // The number and its unit are joined by a no-break space.
  expect(page).toContain(`${probeTemperature}\u00A0°C`);
  // The mocked foot draws nothing but its caution, so these words come from the warning beside the
  // start.
  expect(page.includes('Done at')).toBe(isWarned);
});

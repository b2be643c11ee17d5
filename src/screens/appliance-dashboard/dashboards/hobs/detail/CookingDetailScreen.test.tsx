/*
 * Draws the detail page once for a program that is cooking with the probe, and checks what it says
 * about the duration. The program is built from the test appliance's own commands. It then goes
 * into the store both as the report of zone 1 and as the last command sent, and into the route as
 * the page's command.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { expect, test } from 'vitest';
import { addTexts } from '@/app/core/translate';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { hobs } from '@/appliances/catalogue/families/hobs';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { machineOf } from '@/programs/engine/test/machineOf';
import { programsSlice } from '@/programs/state/programsSlice';
import { hobsSlice } from '../../cooking/state/hobsSlice';
import { programOf } from '../hobPayload';
import { hobOf } from '../model/Hob';
import { CookingDetailScreen } from './CookingDetailScreen';

const { actions } = appliancesSlice;

// A time of '60' reads "1h" and is told as an upper limit, since the probe can end the cooking.
// With '0' there is no duration to limit, so the fallback text stands alone.
test.each([
  ['with a time', '60', 'For 1h at most'],
  ['without one', '0', 'No time set'],
])('a program that’s cooking with the probe, %s', (_, prPhase1_Time, told) => {
  // Sets the texts here, so the expected results don't depend on the app's translations.
  addTexts({ 'IH.DETAIL.AT_MOST': 'For {{time}} at most', 'IH.COMMON.DURATION_NOT_SET': 'No time set' });
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice, demoSlice, hobsSlice, programsSlice] }]);
  const { appliance, commands } = machineOf(hobs.skarn317);
  const { macAddress } = appliance;
  const hob = hobOf(macAddress, undefined, commands);
  const program = programOf(hob, 'PROGRAMS.IH.IOT_STANDARD_SIMMERING', {
    probe: true,
    overrides: { prPhase1_Time, zone: '1' },
  })!;
  // Takes the code from the built program, so report and command agree whatever the catalogue
  // says. The suffix Z1 has to match the zone '1' set above.
  const reported = { prCodeZ1: String(program.parameters.prCode), powerZ1: '4' };
  const parameters = Object.fromEntries(
    Object.entries(reported).map(([name, parNewVal]) => [name, { parNewVal, lastUpdate: '' }]),
  );
  store.dispatch(actions.storeAppliances([{ ...appliance, lastShadow: { parameters } }]));
  store.dispatch(actions.setActiveApplianceId(macAddress));
  store.dispatch(actions.storeApplianceCommands({ applianceId: macAddress, commands }));
  store.dispatch(programsSlice.actions.storeApplianceLastCommandSent({ macAddress, command: program }));

  // Without `recipeId` the page treats this as a plain program, which is what lets the probe
  // count.
  const params = {
    command: { sendCommandPayload: program },
    coilIndex: 1,
    durationGuidedCooking: Number(prPhase1_Time),
  };
  const page = drawOnce(
    store,
    <NavigationRouteContext value={{ key: 'page', name: 'CookingDetail', params }}>
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <CookingDetailScreen />
      </SafeAreaInsetsContext>
    </NavigationRouteContext>,
  );
  // The angle brackets make the text match an element's whole content, not a part of a longer one.
  expect(page).toContain(`>${told}<`);
});

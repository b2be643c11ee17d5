/*
 * Draws the whole dashboard once for two refrigerator models and checks whether the proactive
 * prompt appears in it. Each case fills a new store with the appliance, its commands and the
 * configuration before drawing, so the cases share no state.
 */
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { subsystems } from '@/app/shell/subsystems';
import { commandsOf } from '@/appliances/catalogue/commandsOf';
import { refrigerators } from '@/appliances/catalogue/families/refrigerators';
import { firstStatus } from '@/appliances/catalogue/firstStatus';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { RefrigeratorDashboard } from './RefrigeratorDashboard';

/**
 * Used both as key of the appliance in the store and as property of the dashboard; the two must
 * agree.
 */
const { actions } = appliancesSlice;
const macAddress = 'a';
const insets = { top: 0, right: 0, bottom: 0, left: 0 };

/** The configuration is the same for all refrigerators. */
test.each([
  ['plain', true],
  ['monodoor', false],
] as const)('the dashboard of the model "%s" offers to cool ahead of the shopping: %s', (name, isOffered) => {
  const model = refrigerators[name];
  const store = createKuvStore();
  // The slices are registered before the dispatches, so that their reducers are there when the
  // actions arrive.
  store.register([
    { name: 'demo', slices: [demoSlice] },
    ...subsystems.map(({ slices, name: of }) => ({ name: of, slices })),
  ]);
  // Wraps each plain value of the first status in the form of a shadow parameter, with the same
  // update time for all.
  const parameters = Object.fromEntries(
    Object.entries(firstStatus(model, macAddress)).map(([key, parNewVal]) => [
      key,
      { parNewVal, lastUpdate: '2026-01-01' },
    ]),
  );
  store.dispatch(actions.storeAppliances([{ ...model.record, macAddress, lastShadow: { parameters } }]));
  store.dispatch(actions.storeApplianceCommands({ applianceId: macAddress, commands: commandsOf(model) }));
  store.dispatch(actions.setActiveApplianceId(macAddress));
  // The flag is false in both cases, so a difference in the result comes from the model.
  store.dispatch(configSlice.actions.storeConfigurations({ REF: { sections: { PROACTIVE_TEMPERATURE: false } } }));
  const page = drawOnce(
    store,
    <SafeAreaInsetsContext value={insets}>
      <RefrigeratorDashboard macAddress={macAddress} />
    </SafeAreaInsetsContext>,
  );
  // Looks for the English text, so a new wording of the prompt breaks this test.
  expect(page.includes('Proactive temperature')).toBe(isOffered);
});

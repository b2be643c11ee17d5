/*
 * Checks which load the card of the running program shows in the demo. A store is filled step by
 * step with an appliance, its status, its commands and the demo's parameters, and then the card is
 * drawn once from the resulting facts.
 */
import { expect, test } from 'vitest';
import { addTexts } from '@/app/core/translate';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { dishwashers } from '@/appliances/catalogue/families/dishwashers';
import { washingMachines } from '@/appliances/catalogue/families/washers';
import type { Model } from '@/appliances/catalogue/Model';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { machineOf } from '@/programs/engine/test/machineOf';
import { programsSlice } from '@/programs/state/programsSlice';
import { getDashboardFacts } from '../state/dashboardFacts';
import { washingSlice } from '../state/washingSlice';
import { CurrentCycle } from './CurrentCycle';

const { actions } = appliancesSlice;

// The space before "kg" is a non-breaking one; with a normal space the comparison would fail.
test.each<[string, Model, string, string]>([
  ['a dishwasher in words', dishwashers.q36, 'PROGRAMS.DW.ECO', 'Full load'],
  ['a washing machine in kg', washingMachines.vokra317, 'PROGRAMS.WM_WD.MIXED', '14\u00A0kg'],
])('the demo names the load of %s while it runs', (_, model, programName, load) => {
  addTexts({ 'DW.CAPACITY.FULL': 'Full load' });
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice, demoSlice, programsSlice, washingSlice] }]);
  const { appliance, commands } = machineOf(model);
  const { macAddress } = appliance;
  // The last activity names the program that the card has to find among the commands.
  const lastActivity = { programName, activityStarted: '2026-05-04T08:00:00Z' };
  store.dispatch(actions.storeAppliances([{ ...appliance, lastActivity }]));
  store.dispatch(actions.setActiveApplianceId(macAddress));
  store.dispatch(actions.storeApplianceStatus({ macAddress, status: 'WASHING' }));
  store.dispatch(actions.storeApplianceCommands({ applianceId: macAddress, commands }));

  store.dispatch(demoSlice.actions.setDemo(true));
  // The code comes from the model's own command, because `CurrentCycle` looks up the demo's load
  // by the `prCode` of the running cycle.
  const prCode = commands.startProgram?.[programName]?.parameters?.prCode?.fixedValue;
  // Both models get a load of 14. The dishwasher's case thus shows that the number doesn't replace
  // the words.
  const parameters = { prCode: String(prCode), loadCapacity: '14' };
  store.dispatch(washingSlice.actions.setDemoParameters({ macAddress, parameters }));
  // The facts are computed from a snapshot of the state, so this has to follow all dispatches.
  const facts = getDashboardFacts(store.getState(), macAddress);
  expect(drawOnce(store, <CurrentCycle facts={facts} />)).toContain(load);
});

/*
 * Fills a real store with one oven and four programs, then asks the selector for programs by name.
 * The oven has to be stored and made active before the lookup, as the selector reads the active
 * appliance's catalogue.
 */
import { expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { readCommand } from '@/appliances/catalogue/programTable';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { getBakingProgramName } from './cookingPrograms';

const { actions } = appliancesSlice;

test('an oven that calls its programs otherwise bakes with one that takes the heat, but never with a grill', () => {
  const store = createKuvStore();
  store.register(subsystems.map(({ name, slices }) => ({ name, slices })));
  store.dispatch(actions.storeAppliances([{ macAddress: 'a', applianceTypeName: 'OV' }]));
  store.dispatch(actions.setActiveApplianceId('a'));
  const program = (tempSel: string) => readCommand({ tempSel, '+remoteVisible': '1' });
  const startProgram = {
    'PROGRAMS.OV.KEEP_WARM': program('60..100/5=70'),
    'PROGRAMS.OV.GRILL_FAN': program('150..250/5=180'),
    'PROGRAMS.OV.BROIL': program('150..250/5=180'),
    'PROGRAMS.OV.STATIC': program('50..280/5=200'),
  };
  store.dispatch(actions.storeApplianceCommands({ applianceId: 'a', commands: { startProgram } }));
  const nameFor = (wanted: string) => getBakingProgramName(store.getState(), `PROGRAMS.OV.${wanted}`);
  // FAN isn't in the catalogue, so a substitute is sought: KEEP_WARM ends at 100, GRILL_FAN and
  // BROIL fail by name, and STATIC offers 180. GRILL_FAN exists, so it's returned although it's a
  // grill.
  expect(['FAN', 'GRILL_FAN'].map(nameFor)).toEqual(['PROGRAMS.OV.STATIC', 'PROGRAMS.OV.GRILL_FAN']);
});

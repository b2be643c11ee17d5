/*
 * Draws the program list from a real store and reads the test IDs out of the markup, to check how
 * a unit's configuration decides between programs and the row for the outdoor unit.
 */
import { expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { subsystems } from '@/app/shell/subsystems';
import { airConditioners } from '@/appliances/catalogue/families/airConditioners';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { ProgramList } from './ProgramList';

test('a unit whose programs depend on the outdoor unit asks for it, in place of having no programs', () => {
  const { record, programs } = airConditioners.cassette;
  const macAddress = 'a';
  const store = createKuvStore();
  store.register(subsystems.map(({ name, slices }) => ({ name, slices })));
  const { storeAppliances, setActiveApplianceId, storeApplianceCommands } = appliancesSlice.actions;
  const [heating, cooling] = ['PROGRAMS.AC.IOT_10_HEATING', 'PROGRAMS.AC.IOT_COOL'] as const;
  // The cases share one store and one address, so each call stores the unit, makes it active and
  // sets its commands before drawing.
  function shown(names: readonly string[], unitConfiguration?: string) {
    store.dispatch(storeAppliances([{ ...record, macAddress, unitConfiguration }]));
    store.dispatch(setActiveApplianceId(macAddress));
    const startProgram = Object.fromEntries(names.map((name) => [name, programs({})[name]!]));
    store.dispatch(storeApplianceCommands({ applianceId: macAddress, commands: { startProgram } }));
    const page = drawOnce(store, <ProgramList />);
    // Matches come in the order of the markup, so the expectations also check that programs
    // precede the outdoor unit.
    return Array.from(page.matchAll(/data-testid="(outdoor-unit|program-[^"]+)"/g), ([, id]) => id);
  }
  expect(shown([heating])).toEqual(['outdoor-unit']);
  expect(shown([cooling, heating])).toEqual([`program-${cooling}`, 'outdoor-unit']);
  // Once the configuration is known, nothing is asked: '1_TO_1' brings the heating program back,
  // while '1_TO_N' below leaves it out.
  expect(shown([cooling, heating], '1_TO_1')).toEqual([`program-${cooling}`, `program-${heating}`]);
  expect(shown([cooling, heating], '1_TO_N')).toEqual([`program-${cooling}`]);
});

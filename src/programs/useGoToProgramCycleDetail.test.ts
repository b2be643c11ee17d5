/*
 * Checks whether a wash saved with its overnight rest keeps that rest when it is opened again.
 * Each case fixes the clock, navigates with the stored parameters, and opens a draft from the
 * command that ends up in the store.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { laundryCentres } from '@/appliances/catalogue/families/laundryCentres';
import { washerDryers } from '@/appliances/catalogue/families/washers';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { getSelectedCommand } from '@/appliances/state/selectedCommand';
import { selectedCommandSlice } from '@/appliances/state/selectedCommandSlice';
import { openDraft } from './engine/model/draft/openDraft';
import { machineOf } from './engine/test/machineOf';
import { useGoToProgramCycleDetail } from './useGoToProgramCycleDetail';

afterEach(() => void vi.useRealTimers());

const rested = { temp: '60', goodNight: '1' };
const restedInCentre = { WMtemp: '60', WMgoodNight: '1' };

// By day a last run loses its rest, so `goodNight` goes from 1 to 0, while at 23:00 it stays 1. A
// favourite keeps 1 even at noon. The temperature of 60 must survive in every case.
test.each([
  ['last run', '12:00', washerDryers.kormelPro, {}, rested, '0'],
  ['last run in a laundry centre', '12:00', laundryCentres.lc, {}, restedInCentre, '0'],
  ['last run in a laundry centre', '23:00', laundryCentres.lc, {}, restedInCentre, '1'],
  ['favourite', '12:00', washerDryers.kormelPro, { id: 'f' }, rested, '1'],
])('a wash that rests overnight, opened as a %s at %s', (_, time, model, favourite, parameters, goodNight) => {
  // Only `Date` is faked, so real timers go on running. The clock must be set before navigating,
  // which is when day or night is decided.
  vi.useFakeTimers({ now: new Date(`2026-01-10T${time}`), toFake: ['Date'] });
  const machine = machineOf(model);
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice, selectedCommandSlice] }]);
  const programName = Object.keys(machine.commands.startProgram!).find((name) => name.endsWith('RESISTANT_COTTON'))!;
  valueOnce(store, useGoToProgramCycleDetail).navigateToProgramDetail({
    program: { ...favourite, command: { programName, parameters } },
  });
  const draft = openDraft(machine, getSelectedCommand(store.getState())!);
  // The laundry centre's values went in with the prefix `WM`, but the draft is expected to hold
  // them under the plain names.
  expect(draft?.command.parameters).toMatchObject({ temp: '60', goodNight });
});

/*
 * Runs a start from a card against a real store with a catalogue washer, and reads the resulting
 * command back from the state. The appliance, its commands and its status have to be stored before
 * the hook is used, as the start is worked out from them.
 */
import { expect, test, vi } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { washingMachines } from '@/appliances/catalogue/families/washers';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { machineOf } from '@/programs/engine/test/machineOf';
import { useLaundryStart } from './useLaundryStart';

const { actions, selectors } = appliancesSlice;

test('a card starts its program as the page would, without options that it no longer has', async () => {
  // At night a start would ask first.
  vi.setSystemTime(new Date(2026, 1, 3, 12));
  const store = createKuvStore();
  // The subsystems are registered without their `epics`, so those don't react to the actions of
  // this test.
  store.register(subsystems.map(({ epics: _, ...subsystem }) => subsystem));
  const { appliance, commands } = machineOf(washingMachines.kw63);
  const { macAddress } = appliance;
  store.dispatch(actions.storeAppliances([{ ...appliance, connectionStatus: { category: 'CONNECTED' } }]));
  store.dispatch(actions.storeApplianceCommands({ applianceId: macAddress, commands }));
  store.dispatch(actions.setActiveApplianceId(macAddress));
  store.dispatch(actions.storeApplianceStatus({ macAddress, status: 'READY' }));
  store.dispatch(popupsSlice.actions.setPopups({ 'WASH_ID.PROGRAM_CYCLE_DETAIL_IMMERSIVE_START': true }));

  const { start } = valueOnce(store, () => useLaundryStart());
  // None of these values may be sent as it is: '95' becomes '30', the delay of '600' becomes '0',
  // and the drying level is dropped.
  const parameters = { temp: '95', dryLevel: '3', delayTime: '600' };
  start({ command: { programName: 'PROGRAMS.WM_WD.MIXED', parameters } });
  const sent = () => selectors.getCommandUnderWayOf(store.getState(), macAddress)?.parameters;
  // The start is asynchronous, so the command is awaited. The check for the missing drying level
  // comes after it, when there is a command to look at.
  await vi.waitFor(() => expect(sent()).toMatchObject({ temp: '30', delayTime: '0' }));
  expect(sent()).not.toHaveProperty('dryLevel');
});

/*
 * Checks which temperature and duration changeRequest sends to a running oven when the reported
 * temperature is no longer the one that the page was opened with. The report function stores the
 * oven with a given temperature, and sent builds a change from a draft and the values that ran
 * when the page opened.
 */
import { expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { commandsOf } from '@/appliances/catalogue/commandsOf';
import { ovens } from '@/appliances/catalogue/families/ovens';
import { firstStatus } from '@/appliances/catalogue/firstStatus';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { SendCommandOrigin } from '@/appliances/model/CommandPayload';
import { changeRequest } from './cookingRequests';

const { actions } = appliancesSlice;
const macAddress = '02-4b-55-56-00-01';

test('a new duration keeps the temperature that somebody else has set meanwhile, and heats nothing cold', () => {
  const model = ovens.zt4;
  const store = createKuvStore();
  store.register(subsystems.map(({ name, slices }) => ({ name, slices })));
  const report = (tempSel: string) => {
    const reported = { ...firstStatus(model, macAddress), tempSel };
    const parameters = Object.fromEntries(
      Object.entries(reported).map(([name, parNewVal]) => [name, { parNewVal, lastUpdate: '2026-01-01' }]),
    );
    store.dispatch(actions.storeAppliances([{ ...model.record, macAddress, lastShadow: { parameters } }]));
  };
  report('160');
  store.dispatch(actions.storeApplianceCommands({ applianceId: macAddress, commands: commandsOf(model) }));
  store.dispatch(actions.setActiveApplianceId(macAddress));

  const sent = (tempSel: string, running = '200') => {
    const command = { programName: 'X', parameters: { tempSel, prTime: '55' }, ancillaryParameters: {} };
    const draft = { command: { ...command, origin: SendCommandOrigin.AllProgramListOV } };
    return changeRequest(store.getState(), draft as never, { tempSel: running, prTime: '40' }, false)!
      .sendCommandPayload;
  };
  // The page was opened at 200 and the draft still says 200, so the reported 160 is sent. In the
  // next case 180 was chosen on the page, and it wins over 160.
  expect(sent('200').parameters).toMatchObject({ tempSel: '160', prTime: '55' });
  expect(sent('180').parameters).toMatchObject({ tempSel: '180' });
  report('0');
  // With a running temperature of '0' the chosen 180 is dropped and the present '0' is sent, while
  // the new duration still goes through.
  expect(sent('180', '0').parameters).toMatchObject({ tempSel: '0', prTime: '55' });
});

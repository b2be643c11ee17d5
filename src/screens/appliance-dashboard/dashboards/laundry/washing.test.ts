import { expect, test, vi } from 'vitest';
import { withCloud } from '../../../../../cloud/test/withCloud';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { sendLaundryCommand } from './laundryThunks';
import { getEcoDelayStartConfiguration, washingSlice } from './state/washingSlice';

const world = withCloud();
const state = () => world.store.getState();
const { actions, selectors } = washingSlice;

const offer = () => configSlice.selectors.getEcoStartDelayAppliances(state());

function open(type: string) {
  const appliances = Object.values(appliancesSlice.selectors.getAppliances(state()));
  const { macAddress } = appliances.find(({ applianceTypeName }) => applianceTypeName === type)!;
  world.store.dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));
  return macAddress;
}

test('eco delay start is kept for the appliance that it was saved for, and only when the cloud has agreed', async () => {
  open('DW');
  world.store.dispatch(actions.getEcoDelayStart());
  await vi.waitFor(() => expect(getEcoDelayStartConfiguration(state())).toEqual({}));
  await vi.waitFor(() => expect(offer()).toEqual({ firstConfiguration: true, slotsSuggested: true }));

  const fault = JSON.stringify({ path: 'eco-delay-start', status: 500 });
  await fetch(`${world.cloud.url}/control/faults`, { method: 'POST', body: fault });
  world.store.dispatch(actions.setEcoDelayStart({ isActive: true }));
  await vi.waitFor(() => expect(selectors.getEcoDelayStartError(state())).toBe(true));
  expect(getEcoDelayStartConfiguration(state())).toEqual({});

  world.store.dispatch(actions.setEcoDelayStart({ isActive: true }));
  open('WD');
  await vi.waitFor(() => expect(selectors.getEcoDelayStartSuccess(state())).toBe(true));
  expect(getEcoDelayStartConfiguration(state())).toBeUndefined();
  open('DW');
  expect(getEcoDelayStartConfiguration(state())?.isActive).toBe(true);
});

test("a partner's dishwasher program is noted for its survey", async () => {
  const macAddress = open('DW');
  await vi.waitFor(() => expect(appliancesSlice.selectors.getCommandsOf(state(), macAddress)).toBeDefined(), 5000);
  const command = { programName: 'PROGRAMS.DW.PARTY' };
  world.store.dispatch(sendLaundryCommand('startProgram', { command }));
  await vi.waitFor(() =>
    expect(configSlice.selectors.getPgLastCycleSentDW(state())).toMatchObject({
      programName: command.programName,
      surveyStatus: 0,
    }),
  );
});

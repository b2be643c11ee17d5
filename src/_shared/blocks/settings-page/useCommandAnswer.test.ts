import { expect, test, vi } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { commandAnswer } from './useCommandAnswer';

const { setActiveApplianceId, addAppliance, sendApplianceCommand, commandAnswered } = appliancesSlice.actions;

test('a number that the appliance writes in its own way is taken for the one it was sent', async () => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice] }]);
  const macAddress = 'a';
  let minute = 0;
  const report = (parNewVal: string) => {
    const lastUpdate = new Date(2026, 2, 9, 10, minute++).toISOString();
    const lastShadow = { parameters: { tempSel: { parNewVal, lastUpdate } } };
    store.dispatch(addAppliance({ macAddress, applianceTypeName: 'HW', lastShadow }));
  };
  report('22.00');
  store.dispatch(setActiveApplianceId(macAddress));

  const send = () => {
    const sendCommandPayload = { parameters: { tempSel: '24' } as object } as CommandPayload;
    store.dispatch(
      sendApplianceCommand({ commandName: 'setParameters', sendCommandPayload, applianceMacAddress: macAddress }),
    );
  };
  const told = vi.fn<(isTaken: boolean) => void>();
  void store.dispatch(commandAnswer(macAddress, send)).then(told);
  store.dispatch(commandAnswered(macAddress));
  await new Promise((resolve) => setTimeout(resolve));
  expect(told).not.toHaveBeenCalled();
  report('24.00');
  await vi.waitFor(() => expect(told).toHaveBeenCalledWith(true));
});

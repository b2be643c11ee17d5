import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, spyOn, waitFor } from 'storybook/test';
import { asPage } from '@/notifications/asPage';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { getStore } from '@/app/core/storeHandle';
import { commandsOf } from '@/appliances/catalogue/commandsOf';
import { ovens } from '@/appliances/catalogue/families/ovens';
import { commandsRecord } from '@/appliances/model/commandsRecord';
import { appliances } from '@/appliances/register';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { quickStartRequest } from '@/screens/appliance-dashboard/dashboards/ovens/programs/start/cookingRequests';
import { DelayedCooking } from './DelayedCooking';

const { actions, selectors } = appliancesSlice;
const macAddress = 'oven';
const setStatus = (status: 'COOKING' | 'READY') =>
  getStore().dispatch(actions.storeApplianceStatus({ macAddress, status }));

function Roast() {
  const oven = useAppSelector(selectors.getActiveAppliance);
  const request = useAppSelector(
    (state) => quickStartRequest(state, 'PROGRAMS.OV.CONVENTIONAL'),
    () => true,
  );
  return oven && request && <DelayedCooking appliance={oven} cooking={{}} command={request.sendCommandPayload} />;
}

const meta = {
  component: Roast,
  parameters: { a11y: { test: 'off' }, slices: [...(appliances.slices ?? []), demoSlice] },
  decorators: [asPage],
  beforeEach() {
    const { record, status } = ovens.qem;
    const lastUpdate = new Date().toISOString();
    const parameters = Object.fromEntries(
      Object.entries(status).map(([name, parNewVal]) => [name, { parNewVal, lastUpdate }]),
    );
    const connectionStatus = { category: 'CONNECTED' as const };
    getStore().dispatch(
      actions.storeAppliances([{ ...record, macAddress, connectionStatus, lastShadow: { parameters } }]),
    );
    const commands = commandsRecord(commandsOf(ovens.qem));
    getStore().dispatch(actions.storeApplianceCommands({ applianceId: macAddress, commands }));
    getStore().dispatch(actions.setActiveApplianceId(macAddress));
    setStatus('READY');
  },
} satisfies Meta<typeof Roast>;
export default meta;

export const NeverReplacesWhatCooksMeanwhile: StoryObj<typeof meta> = {
  async play() {
    const isOpen = spyOn(NavigationService, 'isOpen').mockReturnValue(true);
    const navigate = spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
    const sent = () => selectors.getCommandUnderWayOf(getStore().getState(), macAddress)?.parameters;
    const button = await screen.findByTestId('Save');

    // Somebody starts the oven at its panel in the moment of the press.
    button.click();
    setStatus('COOKING');
    await new Promise((resolve) => setTimeout(resolve, 300));
    await expect(sent()).toBeUndefined();

    setStatus('READY');
    await new Promise((resolve) => setTimeout(resolve, 300));
    button.click();
    // The time includes the preheating.
    await waitFor(() => expect(sent()).toMatchObject({ prTime: '53', delayTime: expect.stringMatching(/^[1-9]/) }));
    navigate.mockRestore();
    isOpen.mockRestore();
  },
};

/*
 * Runs the water hardness page against the real store with a simulated dishwasher, and checks when
 * the page closes. The setup stores a connected appliance with its commands and makes it active,
 * and the story then plays both the user and the appliance. `NavigationService.close` is replaced
 * by a spy, so closing is counted and not carried out.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, spyOn, userEvent, waitFor } from 'storybook/test';
import { NavigationService } from '@/app/core/NavigationService';
import { getStore } from '@/app/core/storeHandle';
import { dishwashers } from '@/appliances/catalogue/families/dishwashers';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { asPage } from '@/notifications/asPage';
import { machineOf } from '@/programs/engine/test/machineOf';
import { WaterHardnessSettingsScreen } from './WaterHardnessSettingsScreen';

const { actions } = appliancesSlice;
const { appliance, commands } = machineOf(Object.values(dishwashers)[0]!);
const { macAddress } = appliance;

const meta = {
  title: 'Appliance settings/Parameter',
  component: WaterHardnessSettingsScreen,
  parameters: { slices: [appliancesSlice, demoSlice] },
  decorators: [asPage],
  // The spy is restored by the returned cleanup, so other stories get the real `close` back.
  beforeEach() {
    const { dispatch } = getStore();
    dispatch(actions.storeAppliances([{ ...appliance, connectionStatus: { category: 'CONNECTED' } }]));
    dispatch(actions.storeApplianceCommands({ applianceId: macAddress, commands }));
    dispatch(actions.setActiveApplianceId(macAddress));
    const close = spyOn(NavigationService, 'close').mockReturnValue(undefined);
    return () => close.mockRestore();
  },
} satisfies Meta<typeof WaterHardnessSettingsScreen>;
export default meta;

/** The appliance takes a few seconds to confirm the first value. */
export const StaysOpenForAValuePickedAfterSave: StoryObj<typeof meta> = {
  async play() {
    const save = await screen.findByRole('button', { name: 'Save' });
    // Plays the appliance's part by writing a reported value into its shadow, stamped with the
    // current time.
    const report = (parNewVal: string) => {
      const data = { waterHard: { parNewVal, lastUpdate: new Date().toISOString() } };
      getStore().dispatch(actions.updateShadow({ macAddress, data }));
    };
    await userEvent.click(screen.getByRole('radio', { name: /^Hard/ }));
    await userEvent.click(save);
    await userEvent.click(screen.getByRole('radio', { name: /^Soft/ }));
    // Confirms the first save, Hard, while Soft is already picked. The page must not take this for
    // the confirmation of Soft.
    report('4');
    await waitFor(() => expect(save).toBeEnabled());
    // A close would come from an effect after the report, so checking at once could pass too
    // early.
    await new Promise((resolve) => setTimeout(resolve, 100));
    await expect(NavigationService.close).not.toHaveBeenCalled();
    await userEvent.click(save);
    report('2');
    await waitFor(() => expect(NavigationService.close).toHaveBeenCalledOnce());
  },
};

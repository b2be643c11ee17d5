/*
 * Shows the oven's page for a one-step probe recipe in a real store, and plays through the choice
 * between two probes up to the command that is sent. The store is filled before the story with a
 * connected, ready appliance and its commands, since the page takes most of its facts from there,
 * while navigation is replaced by spies. The play then follows the picked radio row into the
 * command's parameters and checks that the choice is gone once the oven cooks.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, spyOn, userEvent, waitFor } from 'storybook/test';
import { NavigationService } from '@/app/core/NavigationService';
import { getStore } from '@/app/core/storeHandle';
import { ovens } from '@/appliances/catalogue/families/ovens';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { asPage } from '@/notifications/asPage';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { machineOf } from '@/programs/engine/test/machineOf';
import { ovenFeaturesSlice } from '../../../ovens/state/ovenFeaturesSlice';
import { hobsSlice } from '../../state/hobsSlice';
import { OvenRecipe } from './OvenRecipe';

const { actions, selectors } = appliancesSlice;
const { appliance, commands } = machineOf(ovens.brumafell);
const { macAddress } = appliance;
const step = { cookingProgram: 'PROGRAMS.OV.ROAST_MEAT', temperature: 190, duration: 75, temperatureTargetProbe: 70 };

const meta = {
  component: OvenRecipe,
  args: { recipe: { id: 'a', name: 'Pork', listRecipe: [step], isProbeSelected: true }, appliance },
  parameters: { slices: [appliancesSlice, hobsSlice, ovenFeaturesSlice, popupsSlice] },
  decorators: [asPage],
  beforeEach() {
    const { dispatch } = getStore();
    dispatch(actions.storeAppliances([{ ...appliance, connectionStatus: { category: 'CONNECTED' } }]));
    dispatch(actions.storeApplianceStatus({ macAddress, status: 'READY' }));
    dispatch(actions.storeApplianceCommands({ applianceId: macAddress, commands }));
    // The page reads commands and probes through the active appliance, so the record in its props
    // isn't enough.
    dispatch(actions.setActiveApplianceId(macAddress));
    const isOpen = spyOn(NavigationService, 'isOpen').mockReturnValue(true);
    const navigate = spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
    // Storybook runs the returned function after the story, so that the spies don't leak into
    // others.
    return () => [isOpen, navigate].forEach((spy) => spy.mockRestore());
  },
} satisfies Meta<typeof OvenRecipe>;
export default meta;

/** The other one may lie beside the oven, and would never end the recipe. */
export const CooksWithTheProbeInTheFood: StoryObj<typeof meta> = {
  async play() {
    await userEvent.click(await screen.findByRole('radio', { name: /Probe 2/ }));
    await userEvent.click(screen.getByTestId('Start'));
    // The click becomes the wanted id, which reaches the command through the probe at hand and the
    // request.
    await waitFor(() =>
      expect(selectors.getCommandUnderWayOf(getStore().getState(), macAddress)?.parameters).toMatchObject({
        idEmployedProbe1: '8',
      }),
    );
    // Opened again, the page would show the other one.
    getStore().dispatch(actions.storeApplianceStatus({ macAddress, status: 'COOKING' }));
    await waitFor(() => expect(screen.queryByRole('radio')).toBeNull());
  },
};

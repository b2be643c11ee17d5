/*
 * Runs the smart energy screen on a store that is filled by hand. The setup stores a heater and an
 * inverter, makes the heater active and then puts in an active scenario with a foreign time zone.
 * The story presses the time zone switch and checks what the screen shows while that change is
 * still pending.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, userEvent } from 'storybook/test';
import { StoryStack } from '@/_shared/blocks/StoryStack';
import { getStore } from '@/app/core/storeHandle';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { scheduleSlice } from '@/scheduling/state/scheduleSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { energySlice } from '../../energy/state/energySlice';
import { SmartEnergyScreen } from './SmartEnergyScreen';

const meta = {
  component: SmartEnergyScreen,
  parameters: { slices: [appliancesSlice, demoSlice, energySlice, scheduleSlice, utilsSlice] },
  decorators: [
    (Story) => (
      <StoryStack>
        <Story />
      </StoryStack>
    ),
  ],
  beforeEach() {
    const { dispatch } = getStore();
    const appliances = [
      { macAddress: 'heater', applianceTypeName: 'WH' as const },
      { macAddress: 'inverter', applianceTypeName: 'IN' as const },
    ];
    dispatch(appliancesSlice.actions.storeAppliances(appliances));
    dispatch(appliancesSlice.actions.setActiveApplianceId('heater'));
    // Names the heater and its inverter before the scenario is stored, as `setCurrentScenario`
    // below is given no address.
    dispatch(energySlice.actions.retrieveScenario({ inverterMacAddress: 'inverter', applianceMacAddress: 'heater' }));
    // Always 330 minutes away from the device's own offset, so the stored zone differs wherever
    // the story runs. A device at -60 gets 270.
    const timezoneOffset = new Date().getTimezoneOffset() + 330;
    dispatch(energySlice.actions.setCurrentScenario({ isActive: true, timezoneOffset }));
  },
} satisfies Meta<typeof SmartEnergyScreen>;
export default meta;

/** Nothing answers here, so the change stays under way. */
export const StaysOnWhileItsTimeZoneIsSaved: StoryObj<typeof meta> = {
  async play() {
    const zone = await screen.findByRole('switch', { name: /time zone/ });
    await expect(zone).not.toBeChecked();
    await userEvent.click(zone);
    // No answer has come, so this state is taken from the body that was sent, not from the stored
    // scenario.
    await expect(zone).toBeChecked();
    // Stays on because the body carries `isActive` along with the new offset.
    await expect(screen.getByRole('switch', { name: /solar|energy/i })).toBeChecked();
  },
};

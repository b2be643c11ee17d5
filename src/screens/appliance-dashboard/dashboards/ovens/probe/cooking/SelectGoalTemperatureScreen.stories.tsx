/*
 * Checks that a goal chosen in Fahrenheit is stored in Celsius. No cooking is running and no
 * callback is given, so confirming writes the goal to the store, where the story reads it.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, userEvent } from 'storybook/test';
import { getStore } from '@/app/core/storeHandle';
import { addTexts } from '@/app/core/translate';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { asPage } from '@/notifications/asPage';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { accessoriesSlice, probeActions, probeSelectors } from '../state/accessoriesSlice';
import texts from '../texts/en.json';
import { SelectGoalTemperatureScreen } from './SelectGoalTemperatureScreen';

const meta = {
  component: SelectGoalTemperatureScreen,
  parameters: { slices: [appliancesSlice, accessoriesSlice, popupsSlice] },
  decorators: [asPage],
} satisfies Meta<typeof SelectGoalTemperatureScreen>;
export default meta;

export const InFahrenheit: StoryObj<typeof meta> = {
  beforeEach() {
    // The controls are found by their English names, so the texts have to be there before the
    // story plays.
    addTexts(texts);
    const { dispatch } = getStore();
    const settings = { keepScreenOn: false, probeInstructions: true, temperatureScale: 'fahrenheit' } as const;
    // The screen takes the scale from the active appliance, so both actions need the same id.
    dispatch(appliancesSlice.actions.setActiveApplianceId('probe'));
    dispatch(probeActions.setProbeSettings({ id: 'probe', settings }));
  },
  async play() {
    // 63 °C is 145.4 °F, which the wheel holds as 145, and that is 62.78 °C.
    await userEvent.click(await screen.findByRole('radio', { name: /^Fish/ }));
    await userEvent.click(screen.getByRole('button', { name: 'Set goal' }));
    // The probe reports °C.
    await expect(probeSelectors.getGoal(getStore().getState())).toBeCloseTo(62.8, 1);
  },
};

import { StackActions } from '@react-navigation/native';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, userEvent, waitFor } from 'storybook/test';
import { NavigationService } from '@/app/core/NavigationService';
import { getStore } from '@/app/core/storeHandle';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { asPage } from '@/notifications/asPage';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { airConditionerSlice } from '@/scheduling/state/airConditionerSlice';
import { EndTimeButton } from './EndTimeButton';

const meta = {
  title: 'Air conditioner/End time',
  component: EndTimeButton,
  parameters: { slices: [airConditionerSlice, appliancesSlice, popupsSlice] },
  decorators: [asPage],
} satisfies Meta<typeof EndTimeButton>;
export default meta;

export const AsksOnItsPageOnly: StoryObj<typeof meta> = {
  async play() {
    const { storeGroupProgramSchedule } = airConditionerSlice.actions;
    getStore().dispatch(storeGroupProgramSchedule({ scheduledGroupProgramEnd: [{ end: '18:30' }] }));
    await userEvent.click(await screen.findByTestId('remove-end-time'));
    await screen.findByRole('dialog');
    // As a link does: the answer would be about the unit above.
    NavigationService.getNavigation()?.dispatch(StackActions.push('First'));
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  },
};

import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, waitFor } from 'storybook/test';
import { StoryStack } from '@/_shared/blocks/StoryStack';
import { getStore } from '@/app/core/storeHandle';
import { setClock } from '@/app/core/test/setClock';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { NotificationProvider } from '@/notifications/NotificationProvider';
import { utilsSlice } from '@/services/state/utilsSlice';
import { EnumFrequency } from '../model/frequency';
import { airConditionerSlice } from '../state/airConditionerSlice';
import { scheduleSlice } from '../state/scheduleSlice';
import { AirConditionerSchedules } from './AirConditionerSchedules';

const meta = {
  component: AirConditionerSchedules,
  parameters: { slices: [appliancesSlice, demoSlice, utilsSlice, airConditionerSlice, scheduleSlice] },
  decorators: [
    (Story) => (
      <NotificationProvider>
        <StoryStack>
          <Story />
        </StoryStack>
      </NotificationProvider>
    ),
  ],
} satisfies Meta<typeof AirConditionerSchedules>;
export default meta;

export const OpenDuringARun: StoryObj<typeof meta> = {
  beforeEach() {
    const dateISOstart = new Date('2026-01-01T12:45').toISOString();
    const daily = { id: '1', frequency: EnumFrequency.DAILY, start: '12:45', dateISOstart, isActive: true };
    getStore().dispatch(appliancesSlice.actions.setActiveApplianceId('a'));
    getStore().dispatch(airConditionerSlice.actions.storeProgramSchedule({ scheduledPrograms: [daily] }));
    return setClock('2026-01-13T12:45:50');
  },
  async play({ canvas }) {
    await expect(canvas.getByTestId('schedule')).toHaveTextContent('13');
    await waitFor(() => expect(canvas.getByTestId('schedule')).toHaveTextContent('14'), { timeout: 20_000 });
  },
};

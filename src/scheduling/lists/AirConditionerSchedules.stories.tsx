/*
 * Checks two things in the list of air conditioner schedules that depend on the present time: the
 * day named for the next run, and the question about a conflict when an old schedule is switched
 * on. Both stories fill the store directly and then look at the rendered rows. The notification
 * provider around the list is what lets the question appear.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { subDays } from 'date-fns';
import { expect, screen, userEvent, waitFor } from 'storybook/test';
import { StoryStack } from '@/_shared/blocks/StoryStack';
import { WEEKDAYS, weekdayOf } from '@/app/core/dates';
import { getStore } from '@/app/core/storeHandle';
import { setClock } from '@/app/core/test/setClock';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { NotificationProvider } from '@/notifications/NotificationProvider';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { EnumFrequency } from '../model/frequency';
import { airConditionerSlice } from '../state/airConditionerSlice';
import { scheduleSlice } from '../state/scheduleSlice';
import { AirConditionerSchedules } from './AirConditionerSchedules';

const meta = {
  component: AirConditionerSchedules,
  parameters: { slices: [appliancesSlice, demoSlice, utilsSlice, airConditionerSlice, scheduleSlice, popupsSlice] },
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
    // A date and time without a zone is read as local time, so it agrees with the start of 12:45
    // wherever the story runs.
    const dateISOstart = new Date('2026-01-01T12:45').toISOString();
    const daily = { id: '1', frequency: EnumFrequency.DAILY, start: '12:45', dateISOstart, isActive: true };
    getStore().dispatch(appliancesSlice.actions.setActiveApplianceId('a'));
    getStore().dispatch(airConditionerSlice.actions.storeProgramSchedule({ scheduledPrograms: [daily] }));
    // The clock stands 50 seconds into the minute of today's run. Ten seconds later that minute is
    // over, and the next run is tomorrow's.
    return setClock('2026-01-13T12:45:50');
  },
  async play({ canvas }) {
    await expect(canvas.getByTestId('schedule')).toHaveTextContent('13');
    // The wait has to outlast those ten real seconds, hence the long timeout. Neither 13 nor 14
    // occurs in 12:45, so the match can only come from the day.
    await waitFor(() => expect(canvas.getByTestId('schedule')).toHaveTextContent('14'), { timeout: 20_000 });
  },
};

/**
 * The one-time schedule ran two days ago, and the weekly one has the same hours on the six other
 * weekdays. If the past was a Monday, they share no day as stored. Switched on today, the old one
 * would run on Wednesday or Thursday, and there it meets the weekly one.
 */
export const AsksAboutTheDayOfTheNextRun: StoryObj<typeof meta> = {
  beforeEach() {
    const past = subDays(new Date(), 2);
    const time = { start: '14:00', end: '15:00' };
    const over = { ...time, id: '1', frequency: EnumFrequency.ONCE, days: [weekdayOf(past)], isActive: false };
    const onOtherDays = WEEKDAYS.filter((day) => day !== weekdayOf(past));
    const weekly = { ...time, id: '2', frequency: EnumFrequency.WEEKLY, days: onOtherDays, isActive: true };
    const scheduledPrograms = [{ ...over, dateISOstart: past.toISOString() }, weekly];
    getStore().dispatch(appliancesSlice.actions.setActiveApplianceId('a'));
    getStore().dispatch(airConditionerSlice.actions.storeProgramSchedule({ scheduledPrograms }));
  },
  async play({ canvas }) {
    // The weekly schedule is active, so the unchecked switch is that of the one-time schedule.
    await userEvent.click(await canvas.findByRole('switch', { checked: false }));
    // This is the assertion: the search rejects if no dialog appears.
    await screen.findByRole('dialog');
  },
};

/*
 * Tries out the question that comes before an end time is removed. The story puts an end time in
 * the store, presses the remove button and hands over to a shared check about another page
 * covering this one.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { screen, userEvent } from 'storybook/test';
import { closesUnderAnotherPage } from '@/_shared/blocks/pagesInStory';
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
    // Must come before the click, because the remove button is rendered only when there is an end
    // time.
    getStore().dispatch(storeGroupProgramSchedule({ scheduledGroupProgramEnd: [{ end: '18:30' }] }));
    // The find query waits for the button to appear after the dispatch.
    await userEvent.click(await screen.findByTestId('remove-end-time'));
    await closesUnderAnotherPage();
  },
};

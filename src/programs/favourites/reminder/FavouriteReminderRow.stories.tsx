import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, waitFor } from 'storybook/test';
import { defineEpic } from '@/app/core/defineEpic';
import { getStore } from '@/app/core/storeHandle';
import { restsUnderOther, visitOther } from '@/appliances/components/restsUnderOther';
import { weeklyReminder, type Reminder } from '@/appliances/favourites/model/Reminder';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { asPage } from '@/notifications/asPage';
import { programsSlice } from '../../state/programsSlice';
import { FavouriteReminderRow } from './FavouriteReminderRow';

const { retrieveFavoriteReminder, storeFavoriteCommands, storeFavoriteReminder } = programsSlice.actions;

const Page = restsUnderOther(FavouriteReminderRow);

let atCloud: Reminder;

const meta = {
  component: Page,
  args: { favoriteId: 'kit' },
  parameters: {
    slices: [appliancesSlice, programsSlice],
    epics: [
      defineEpic('answer', retrieveFavoriteReminder, 'latest', ({ payload: favoriteId }) => [
        storeFavoriteReminder({ favoriteId, reminder: atCloud }),
      ]),
    ],
  },
  decorators: [asPage],
  beforeEach() {
    atCloud = weeklyReminder([0], '07:05');
    getStore().dispatch(storeFavoriteCommands([{ id: 'kit' }]));
  },
} satisfies Meta<typeof Page>;
export default meta;

export const TellsWhatWasConfirmedUnderAnotherAppliancesPage: StoryObj<typeof meta> = {
  async play() {
    await visitOther(await screen.findByText(/MONDAY/), () => (atCloud = weeklyReminder([3], '07:05')));
    await waitFor(() => expect(screen.getByText(/THURSDAY/)).toBeVisible());
  },
};

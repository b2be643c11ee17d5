/*
 * Runs the reminder row against an epic that answers its read requests from `atCloud`. A story
 * changes that variable to decide what the next read brings, and then looks at what the row shows
 * or whether its drawer opens. The store is filled before each story, so the row starts from a
 * favourite whose reminder hasn't been read.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, userEvent, waitFor } from 'storybook/test';
import { defineEpic } from '@/app/core/defineEpic';
import { getStore } from '@/app/core/storeHandle';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { restsUnderOther, visitOther } from '@/appliances/components/restsUnderOther';
import { weeklyReminder, type Reminder } from '@/appliances/favourites/model/Reminder';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { asPage } from '@/notifications/asPage';
import { programsSlice } from '../../state/programsSlice';
import { FavouriteReminderRow } from './FavouriteReminderRow';

const { retrieveFavoriteReminder, storeFavoriteCommands, storeFavoriteReminder } = programsSlice.actions;

const Page = restsUnderOther(FavouriteReminderRow);

/** Without one, the cloud hasn't answered. */
let atCloud: Reminder | undefined;

const meta = {
  component: Page,
  args: { favoriteId: 'kit' },
  parameters: {
    slices: [appliancesSlice, loadersSlice, programsSlice],
    epics: [
      defineEpic('answer', retrieveFavoriteReminder, 'latest', ({ payload: favoriteId }) =>
        atCloud ? [storeFavoriteReminder({ favoriteId, reminder: atCloud })] : [],
      ),
    ],
  },
  decorators: [asPage],
  // The favourite has no `reminder` field at all, which the row takes as not read yet; null would
  // mean that there is none.
  beforeEach() {
    atCloud = weeklyReminder([0], '07:05');
    getStore().dispatch(storeFavoriteCommands([{ id: 'kit' }]));
  },
} satisfies Meta<typeof Page>;
export default meta;

export const TellsWhatWasConfirmedUnderAnotherAppliancesPage: StoryObj<typeof meta> = {
  async play() {
    // The reminder changes from day 0, Monday, to day 3, Thursday, during the visit, so THURSDAY
    // can appear only if the row reads again.
    await visitOther(await screen.findByText(/MONDAY/), () => (atCloud = weeklyReminder([3], '07:05')));
    await waitFor(() => expect(screen.getByText(/THURSDAY/)).toBeVisible());
  },
};

/** The drawer would propose another time in place of the saved one. */
export const OpensOnlyOnceItsRead: StoryObj<typeof meta> = {
  // Runs after the `beforeEach` of `meta` and so overrides its answer.
  beforeEach() {
    atCloud = undefined;
    getStore().dispatch(loadersSlice.actions.setLoader({ loaderName: 'retrieveFavoriteReminder', value: true }));
  },
  async play() {
    await userEvent.click(await screen.findByTestId('reminder'));
    await expect(screen.findByRole('dialog', {}, { timeout: 500 })).rejects.toThrow('dialog');
    // Null counts as read, so the next press opens the drawer although the loader is still set.
    getStore().dispatch(storeFavoriteReminder({ favoriteId: 'kit', reminder: null }));
    await userEvent.click(screen.getByTestId('reminder'));
    await screen.findByRole('dialog');
  },
};

/*
 * Plays two scenarios on the overview of shopping lists, with a store that beforeEach fills anew.
 * An epic listens for requests for a list's entries, notes the list's id in a mock and returns no
 * further actions. The first story reads from that mock which lists were requested and in which
 * order; the second checks that a typed name survives a failure.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, screen, userEvent, waitFor } from 'storybook/test';
import { asPage } from '@/notifications/asPage';
import { defineEpic } from '@/app/core/defineEpic';
import { getStore } from '@/app/core/storeHandle';
import { addTexts } from '@/app/core/translate';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { foodListsSlice } from '../../state/foodListsSlice';
import { shoppingListsSlice } from '../../state/shoppingListsSlice';
import { smartInventorySlice } from '../../state/smartInventorySlice';
import texts from '../texts/en.json';
import { ShoppingListsOverview } from './ShoppingListsOverview';

const { retrieveSmartStorageDetailShoppingList, shoppingListsFailed, storeShoppingList } = shoppingListsSlice.actions;
/**
 * Shared by the epic and the stories, so beforeEach clears it to keep one story's requests out of
 * the next.
 */
const asked = fn<(list: string | number) => void>();

const meta = {
  component: ShoppingListsOverview,
  args: { macAddress: 'widget', view: 'widget' },
  parameters: {
    slices: [
      appliancesSlice,
      demoSlice,
      notificationsSlice,
      popupsSlice,
      utilsSlice,
      foodListsSlice,
      shoppingListsSlice,
      smartInventorySlice,
    ],
    epics: [
      defineEpic('countReadings', retrieveSmartStorageDetailShoppingList, 'sideBySide', ({ payload }) => {
        asked(payload.shoppingList);
        return [];
      }),
    ],
  },
  decorators: [asPage],
  beforeEach() {
    asked.mockClear();
    addTexts(texts);
    // The completed lists have the ids old0 to old99 and come before the two open ones.
    const old = Array.from({ length: 100 }, (_, year) => ({ id: `old${year}`, name: `Week ${year}`, completed: true }));
    const lists = [...old, { id: 'week', name: 'This week' }, { id: 'party', name: 'Party' }];
    getStore().dispatch(storeShoppingList({ macAddress: 'widget', lists }));
  },
} satisfies Meta<typeof ShoppingListsOverview>;
export default meta;

/** The entries of a list that is opened are requested after those of the overview. */
export const AfterAYear: StoryObj<typeof meta> = {
  async play() {
    await screen.findByText('This week');
    // Compares all calls so far, so a completed list requested before the open ones, or party
    // before week, would keep this from passing.
    await waitFor(() => expect(asked.mock.calls).toEqual([['week'], ['party']]));
    await userEvent.click(screen.getByRole('button', { name: 'More for Week 0' }));
    // Opening the menu of a completed list requests its entries after all.
    await waitFor(() => expect(asked).toHaveBeenLastCalledWith('old0'));
  },
};

export const KeepsTheFirstListsNameWhileARequestFails: StoryObj<typeof meta> = {
  async play() {
    const { dispatch } = getStore();
    // Replaces the lists from beforeEach, as this story starts from the empty state.
    dispatch(storeShoppingList({ macAddress: 'widget', lists: [] }));
    await screen.findByText('No shopping lists yet');
    await userEvent.click(screen.getByText('New list'));
    await userEvent.type(await screen.findByTestId('list-name'), 'Party');
    dispatch(shoppingListsFailed({ macAddress: 'widget' }));
    // No visible change is expected, so there is nothing to wait for. The pause leaves time for a
    // new render that could reset the field.
    await new Promise((resolve) => setTimeout(resolve, 100));
    await expect(screen.getByTestId('list-name')).toHaveValue('Party');
  },
};

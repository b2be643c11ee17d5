/*
 * Plays the editor of a stored item through saving, refusal and leaving. The mocked `save` stands
 * for the cloud: by default it refuses after a moment, and stories that need success or a certain
 * timing replace it. The stories check two things above all: what was sent, as the whole item plus
 * the changed fields, and whether the page stays or closes. Several put another page above or edit
 * another item in the same store, since the item being edited is shared state.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Suspense, useState } from 'react';
import { expect, fn, screen, spyOn, userEvent, waitFor } from 'storybook/test';
import { closesUnderAnotherPage, coverPage, openPages } from '@/_shared/blocks/pagesInStory';
import { asPage } from '@/notifications/asPage';
import { NavigationService } from '@/app/core/NavigationService';
import { getStore } from '@/app/core/storeHandle';
import { addTexts } from '@/app/core/translate';
import { Rest } from '@/app/frame/navigation/withSubject';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { UnstoredItem } from '../../model/EditedItem';
import { foodListsSlice } from '../../state/foodListsSlice';
import { shoppingListsSlice } from '../../state/shoppingListsSlice';
import { smartInventorySlice } from '../../state/smartInventorySlice';
import { StoredItemEditor } from './StoredItemEditor';

/** The cloud refuses the change a moment later. */
const refuse = () => answerIn(100, false);
/**
 * The third argument of setTimeout is passed on to `resolve`, so the promise yields `isSaved`
 * after the delay.
 */
const answerIn = (ms: number, isSaved: boolean) => new Promise<boolean>((resolve) => setTimeout(resolve, ms, isSaved));

const meta = {
  component: StoredItemEditor,
  args: {
    macAddress: 'a',
    itemId: 'milk',
    item: { id: 'milk', name: 'Milk', quantity: 1 },
    save: fn(refuse),
    remove: fn(),
  },
  parameters: {
    a11y: { test: 'off' },
    slices: [appliancesSlice, foodListsSlice, shoppingListsSlice, smartInventorySlice],
  },
  decorators: [asPage],
} satisfies Meta<typeof StoredItemEditor>;
export default meta;

export const StaysWithAChangeThatIsRefused: StoryObj<typeof meta> = {
  // The first save comes from the confirm button and the second from "Try again". Both are
  // refused, and the typed text must survive them.
  async play({ args }) {
    await userEvent.type(await screen.findByTestId('item-name'), ' from the farm');
    await userEvent.click(screen.getByTestId('confirm-item'));
    await userEvent.click(await screen.findByRole('button', { name: 'Try again' }));
    await expect(args.save).toHaveBeenCalledTimes(2);
    await expect(screen.getByTestId('item-name')).toHaveValue('Milk from the farm');
  },
};

export const KeepsAQuantityAsItIsTyped: StoryObj<typeof meta> = {
  // The comma has to stay in the field although the item holds the number 0.5 by then.
  async play({ args }) {
    const field = await screen.findByTestId('item-quantity');
    await userEvent.clear(field);
    await userEvent.type(field, '0,5');
    await expect(field).toHaveValue('0,5');
    await userEvent.click(screen.getByTestId('confirm-item'));
    // The first argument is the complete item and the second just what differs.
    await expect(args.save).toHaveBeenLastCalledWith({ ...args.item, quantity: 0.5 }, { quantity: 0.5 });

    // Another phone may have the first change by now, so its withdrawal is a change too.
    await screen.findByRole('button', { name: 'Try again' });
    await userEvent.clear(field);
    await userEvent.type(field, '1');
    await userEvent.click(screen.getByTestId('confirm-item'));
    // The quantity is back at 1, so the item equals the one the story began with, yet the field is
    // still sent.
    await expect(args.save).toHaveBeenLastCalledWith(args.item, { quantity: 1 });
  },
};

/**
 * The date counts as prefilled for butter, so it must not be carried over to another food.
 */
const butter: UnstoredItem = {
  id: 'butter',
  name: 'Butter',
  quantity: 1,
  expirationDate: '2030/01/02',
  isDatePrefilled: true,
};

/** A known food's name is a text key, and what is typed may pass through it. */
export const KeepsATypedNameButNotTheDateOfTheFormerOne: StoryObj<typeof meta> = {
  args: { item: butter, fromShoppingListCartItemsValidation: true, save: fn(async () => true) },
  // The text "Salmon" is reached one letter before the end and is a key for "Salmone". The field
  // must end up with what was typed, and the missing date must keep the item from being saved.
  async play({ args }) {
    addTexts({ Salmon: 'Salmone' });
    const field = await screen.findByTestId('item-name');
    await userEvent.clear(field);
    await userEvent.type(field, 'Salmone');
    await expect(field).toHaveValue('Salmone');
    await userEvent.click(screen.getByTestId('confirm-item'));
    await screen.findByText('Choose an expiry date first.');
    await expect(args.save).not.toHaveBeenCalled();
  },
};

/**
 * The first save starts by itself after typing pauses, and confirming comes while it is still
 * under way. Its success mustn't close the page, because the second save is the one that carries
 * the last words, and that one is refused.
 */
export const WaitsForTheLastChange: StoryObj<typeof meta> = {
  async play({ args }) {
    const leave = spyOn(NavigationService, 'navigate');
    // Answers are used up in order: 1.5 seconds to a success, then 3 seconds to a refusal.
    args.save.mockReturnValueOnce(answerIn(1500, true)).mockReturnValueOnce(answerIn(3000, false));
    const field = await screen.findByTestId('item-name');
    await userEvent.type(field, ' from');
    await waitFor(() => expect(args.save).toHaveBeenCalledTimes(1), { timeout: 2000 });
    await userEvent.type(field, ' the farm');
    await userEvent.click(screen.getByTestId('confirm-item'));
    await screen.findByRole('button', { name: 'Try again' }, { timeout: 4000 });
    await expect(leave).not.toHaveBeenCalled();
  },
};

/**
 * Leaving the app can't wait for the pause that normally starts a save, so the change has to be
 * sent on the event itself.
 */
export const SavesWhenTheAppIsLeft: StoryObj<typeof meta> = {
  async play({ args }) {
    await userEvent.type(await screen.findByTestId('item-name'), '!');
    // The page counts as hidden just while the event is dispatched; the check after it runs with
    // the real state again.
    const tab = spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
    document.dispatchEvent(new Event('visibilitychange'));
    tab.mockRestore();
    await expect(args.save).toHaveBeenCalledWith({ ...args.item, name: 'Milk!' }, { name: 'Milk!' });
  },
};

/**
 * Puts another editor's item into the shared state, as a second editor on a page above would.
 */
const editAnother = () =>
  void getStore().dispatch(smartInventorySlice.actions.editTmpItem({ editor: 'another', item: { name: 'Cheese' } }));

/**
 * Replaced by the setter of the rendered page, so that `play` can switch it from outside the
 * component.
 */
let setResting = (_: boolean) => {};

/** It rests while another appliance's page is above, which may edit an item too. */
export const KeepsItsChangesUnderAnotherPage: StoryObj<typeof meta> = {
  // While `Rest` suspends, the boundary hides the editor instead of unmounting it. That is why the
  // same `field` element can be checked before and after.
  render: function Page(args) {
    const [isResting, set] = useState(false);
    setResting = set;
    return <Suspense>{isResting ? <Rest /> : <StoredItemEditor {...args} />}</Suspense>;
  },
  async play({ args }) {
    args.save.mockResolvedValue(true);
    const field = await screen.findByTestId('item-name');
    await userEvent.type(field, '!');
    // The change is saved before the page rests, so what is checked later is that the editor shows
    // its own item again and not "Cheese".
    await waitFor(() => expect(args.save).toHaveBeenCalledTimes(1), { timeout: 2000 });
    setResting(true);
    await waitFor(() => expect(field).not.toBeVisible());
    editAnother();
    setResting(false);
    await waitFor(() => expect(field).toBeVisible());
    await expect(field).toHaveValue('Milk!');
  },
};

/** As when a notice leads from the home's inventory to that of an appliance. */
export const IsNotChangedByAnEditorAbove: StoryObj<typeof meta> = {
  async play({ args }) {
    const field = await screen.findByTestId('item-name');
    coverPage();
    await waitFor(() => expect(field).not.toBeVisible());
    editAnother();
    // Leaves an automatic save time to start, as the check that follows would otherwise pass too
    // early.
    await new Promise((resolve) => setTimeout(resolve, 1000));
    await expect(args.save).not.toHaveBeenCalled();
    NavigationService.goBack();
    await waitFor(() => expect(field).toBeVisible());
    await expect(field).toHaveValue('Milk');
  },
};

/** The change is saved when something else has been opened, such as a recipe from a notice. */
export const ClosesBelowAnotherPage: StoryObj<typeof meta> = {
  async play({ args }) {
    // The save is answered by hand, which makes sure that the other page is already on top when
    // the success arrives.
    const saved = Promise.withResolvers<boolean>();
    args.save.mockReturnValueOnce(saved.promise);
    const field = await screen.findByTestId('item-name');
    await userEvent.type(field, '!');
    await userEvent.click(screen.getByTestId('confirm-item'));
    coverPage();
    await waitFor(() => expect(field).not.toBeVisible());
    saved.resolve(true);
    await waitFor(() => expect(screen.queryByTestId('item-name')).toBeNull(), { timeout: 2000 });
    await expect(NavigationService.getCurrentRouteName()).toBe('First');
  },
};

/** The list that it was opened from is still filtered and scrolled as it was left. */
export const GoesBackToTheOpenShoppingList: StoryObj<typeof meta> = {
  args: { editItem: { id: 'week', name: 'Week' }, save: fn(async () => true) },
  async play() {
    // Makes the editor believe that the shopping list's page is open below. It should then go back
    // to it, so the pages shrink to the two before it and `navigate` isn't called.
    const isOpen = spyOn(NavigationService, 'isOpen').mockImplementation((name) => name === 'ShoppingListDetail');
    const openAnew = spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
    await userEvent.click(await screen.findByTestId('confirm-item'));
    await waitFor(() => expect(openPages()).toEqual(['First', 'Before']));
    await expect(openAnew).not.toHaveBeenCalled();
    isOpen.mockRestore();
    openAnew.mockRestore();
  },
};

export const AsksInTheCartOnItsPageOnly: StoryObj<typeof meta> = {
  args: { fromShoppingListCartItemsValidation: true },
  async play() {
    await screen.findByTestId('item-name');
    NavigationService.goBack();
    await closesUnderAnotherPage();
  },
};

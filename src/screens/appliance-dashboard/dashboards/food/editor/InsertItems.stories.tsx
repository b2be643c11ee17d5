/*
 * Plays through adding food and editing scanned food, and checks where each path leads. The
 * stories work on the real store slices and pages, while spies replace those navigation calls
 * whose target isn't part of the story. Those that need scanned food put it into the store under
 * the appliance `fridge`, and set the same address as the route's parameter.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, spyOn, userEvent, waitFor } from 'storybook/test';
import { coverPage, openPages } from '@/_shared/blocks/pagesInStory';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { defineEpic } from '@/app/core/defineEpic';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { getStore } from '@/app/core/storeHandle';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { answerChange } from '@/app/frame/sendChange';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { asPage } from '@/notifications/asPage';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { SmartInventoryAddItems } from '../scan/SmartInventoryAddItems';
import { smartInventorySlice } from '../state/smartInventorySlice';
import { emptyItem } from './model/finishedItem';
import { SmartInventoryEditScannedItem } from './SmartInventoryEditScannedItem';
import { useInsertItems } from './useInsertItems';

const { multipleInsertSmartInventoryItems, setSmartInventoryScannedItem } = smartInventorySlice.actions;

/**
 * The smallest component that uses the hook: it inserts one empty item, and its callback for
 * adding more does nothing.
 */
function Adding() {
  const { insert } = useInsertItems('fridge', () => {});
  return <ActionButton label="Add" onPress={() => insert([emptyItem('new')])} />;
}

/**
 * The epic answers an insert with `true` on the spot, so the question that follows a successful
 * insert appears without a server.
 */
const meta = {
  title: 'Food/Question after adding food',
  component: Adding,
  parameters: {
    slices: [loadersSlice, popupsSlice, smartInventorySlice],
    epics: [defineEpic('insert', multipleInsertSmartInventoryItems, 'inTurn', (action) => answerChange(action, true))],
  },
  decorators: [asPage],
} satisfies Meta<typeof Adding>;
export default meta;

/** A message that was pressed meanwhile may have opened another appliance's dashboard below the question. */
export const LeadsToItsOwnInventory: StoryObj<typeof meta> = {
  async play() {
    const navigate = spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
    await userEvent.click(await screen.findByText('Add'));
    await userEvent.click(await screen.findByRole('button', { name: 'Go to inventory' }));
    // The address must be the one that was given to `useInsertItems`, whatever dashboard is open
    // by then.
    const inventory = { macAddress: 'fridge', screen: Screen.SmartStorage };
    await waitFor(() => expect(navigate).toHaveBeenCalledWith(Screen.ApplianceDashboardWithTab, inventory));
    navigate.mockRestore();
  },
};

/** The list of scanned food makes way for the camera, and what a link has opened meanwhile stays. */
export const ClosesOnlyTheScannedItems: StoryObj<typeof meta> = {
  render: () => <SmartInventoryAddItems />,
  async play() {
    NavigationService.setParams<'SmartInventoryAddItems'>({ macAddress: 'fridge' });
    getStore().dispatch(setSmartInventoryScannedItem({ macAddress: 'fridge', items: [emptyItem('new')] }));
    await userEvent.click(await screen.findByTestId('store-scanned'));
    const addNew = await screen.findByRole('button', { name: 'Add another item' });
    // Plays the part of a link that opens a page while the question is still shown. It has to come
    // after the button was found and before it's pressed.
    coverPage();
    await userEvent.click(addNew);
    // The last entry is the covering page. The list of scanned food is gone from below it.
    await waitFor(() => expect(openPages()).toEqual(['First', 'Before', 'First']));
  },
};

/** The inventory opens the list, too, with what was scanned earlier. */
export const ScansMoreFromTheInventory: StoryObj<typeof meta> = {
  render: () => <SmartInventoryAddItems />,
  async play() {
    const replace = spyOn(NavigationService, 'replace').mockReturnValue(undefined);
    NavigationService.setParams<'SmartInventoryAddItems'>({ macAddress: 'fridge' });
    getStore().dispatch(setSmartInventoryScannedItem({ macAddress: 'fridge', items: [emptyItem('new')] }));
    // The buttons are drawn anew once they are measured.
    const scansMore = () =>
      waitFor(async () => {
        // The button is looked up anew on each attempt, because one found earlier may have been
        // replaced before the click reaches it.
        await userEvent.click(screen.getByRole('button', { name: 'Scan more' }));
        await expect(replace).toHaveBeenCalledWith('SmartInventoryItemScan', { macAddress: 'fridge' });
      });
    await scansMore();
    // Without this, the call from the first round would already satisfy the second check.
    replace.mockClear();
    // The empty list has to offer the same button, so the check is repeated once its text is
    // shown.
    getStore().dispatch(setSmartInventoryScannedItem({ macAddress: 'fridge', items: [] }));
    await screen.findByText('Nothing on this list');
    await scansMore();
    replace.mockRestore();
  },
};

/**
 * Leaving with an unsaved note brings up a question. Choosing to stay must keep the note, so that
 * confirming afterwards stores it.
 */
export const AsksBeforeAScannedItemsChangesAreLost: StoryObj<typeof meta> = {
  render: function Page() {
    const { itemId } = useKuvRoute<'SmartInventoryEditScannedItem'>().params;
    // The editor looks up its item only on its first render. It's therefore mounted once the route
    // names an item, and `play` fills the store before it sets the parameters.
    return itemId ? <SmartInventoryEditScannedItem /> : <></>;
  },
  async play() {
    const milk = { ...emptyItem('scanned'), name: 'Milk', preservationType: 'fridge', expirationDate: '2030-01-02' };
    getStore().dispatch(setSmartInventoryScannedItem({ macAddress: 'fridge', items: [milk] }));
    NavigationService.setParams<'SmartInventoryEditScannedItem'>({ macAddress: 'fridge', itemId: milk.id });
    await userEvent.type(await screen.findByTestId('item-note'), 'For the cake');
    // This only triggers the question, as the typed note counts as a change.
    NavigationService.goBack();
    await userEvent.click(await screen.findByRole('button', { name: 'No, stay' }));
    await userEvent.click(await screen.findByRole('button', { name: 'Confirm' }));
    // Confirming closes the editor without a second question.
    await waitFor(() => expect(openPages()).toEqual(['First', 'Before']));
    // The name shows that the note was merged into the scanned item and didn't replace it.
    const [kept] = smartInventorySlice.selectors.getSmartInventoryScannedItems(getStore().getState(), 'fridge');
    await expect(kept).toMatchObject({ name: 'Milk', note: 'For the cake' });
  },
};

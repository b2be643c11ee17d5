/*
 * Shows the editor for new food in Storybook with a store that holds one refrigerator and some
 * rice in its pantry. `beforeEach` fills the store before the story renders, and `play` then gives
 * the draft the name of that rice. It checks that the page leads to the stored item when its edit
 * button is pressed.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, spyOn, userEvent, waitFor } from 'storybook/test';
import { asPage } from '@/notifications/asPage';
import { NavigationService } from '@/app/core/NavigationService';
import { getStore } from '@/app/core/storeHandle';
import { addTexts } from '@/app/core/translate';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { foodListsSlice } from '../../state/foodListsSlice';
import { smartInventorySlice } from '../../state/smartInventorySlice';
import texts from '../texts/en.json';
import { KnownFoodEditor } from './KnownFoodEditor';

const macAddress = 'larder';
const { storeSmartInventoryItems, updateTmpItem } = smartInventorySlice.actions;

const meta = {
  component: KnownFoodEditor,
  parameters: {
    slices: [
      appliancesSlice,
      demoSlice,
      foodListsSlice,
      notificationsSlice,
      popupsSlice,
      smartInventorySlice,
      utilsSlice,
    ],
  },
  decorators: [asPage],
  beforeEach() {
    addTexts(texts);
    const { dispatch } = getStore();
    // The editor takes its address from the active appliance, so the appliance is stored first and
    // then made active.
    dispatch(appliancesSlice.actions.storeAppliances([{ macAddress, applianceTypeName: 'REF' }]));
    dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));
    const items = [{ id: 7, name: 'Rice', quantity: 2, preservationType: 'pantry' }];
    dispatch(storeSmartInventoryItems({ macAddress, items }));
  },
} satisfies Meta<typeof KnownFoodEditor>;
export default meta;

/** Food that is there already is edited where it's stored, in the inventory. */
export const AlreadyStored: StoryObj<typeof meta> = {
  async play() {
    const replace = spyOn(NavigationService, 'replace').mockReturnValue(undefined);
    // The draft is created by the rendered editor, and the name below has to go into it.
    await waitFor(() => expect(smartInventorySlice.selectors.getTmpItem(getStore().getState())).toBeDefined());
    getStore().dispatch(updateTmpItem({ name: 'Rice' }));
    await userEvent.click(await screen.findByRole('button', { name: /^Rice.*Edit/s }));
    // Comparing the whole list of calls also proves that there was just one.
    await waitFor(() => expect(replace.mock.calls).toEqual([['SmartInventoryEditItem', { macAddress, itemId: 7 }]]));
    replace.mockRestore();
  },
};

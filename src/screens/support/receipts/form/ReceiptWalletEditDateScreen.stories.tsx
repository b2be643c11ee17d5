/*
 * Shows the edit screen in a story, and checks that the drawer still offers the default category
 * once a draft has another one.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { screen, userEvent } from 'storybook/test';
import { getStore } from '@/app/core/storeHandle';
import { frame } from '@/app/frame/register';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { asPage } from '@/notifications/asPage';
import { receiptsSlice } from '../state/receiptsSlice';
import { ReceiptWalletEditDateScreen } from './ReceiptWalletEditDateScreen';

const { addReceiptCategories, updateTmpReceipt } = receiptsSlice.actions;

const meta = {
  component: ReceiptWalletEditDateScreen,
  parameters: { slices: [...(frame.slices ?? []), appliancesSlice, demoSlice, receiptsSlice] },
  decorators: [asPage],
} satisfies Meta<typeof ReceiptWalletEditDateScreen>;
export default meta;

export const BackToOther: StoryObj<typeof meta> = {
  async play() {
    // The draft gets its own category first, so that the row on the page reads "Kitchen" and the
    // text "Other" has to come from the opened drawer.
    getStore().dispatch(addReceiptCategories(['Kitchen']));
    getStore().dispatch(updateTmpReceipt({ category: 'Kitchen' }));
    await userEvent.click(await screen.findByTestId('category'));
    await screen.findByText('Other');
  },
};

/*
 * Checks that the wallet asks for its receipts again when it is opened a second time, although the
 * store still holds the first answer. A button mounts and unmounts the screen while the store
 * lives on, and the story changes what the epic will answer in between.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, screen, userEvent } from 'storybook/test';
import { StoryStack } from '@/_shared/blocks/StoryStack';
import { Button } from '@/_shared/design-system/components/button/Button';
import { defineEpic } from '@/app/core/defineEpic';
import { frame } from '@/app/frame/register';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { NotificationProvider } from '@/notifications/NotificationProvider';
import { receiptsSlice } from '../state/receiptsSlice';
import { ReceiptWalletScreen } from './ReceiptWalletScreen';

const { getReceiptsInWallet, storeReceiptsInWallet } = receiptsSlice.actions;

/**
 * Read by the epic at each request, so a change shows up with the next answer. The names double as
 * uuids and must differ.
 */
let kept = ['Kettle'];
const read = defineEpic('read', getReceiptsInWallet, 'latest', () => [
  storeReceiptsInWallet(kept.map((receiptName) => ({ uuid: receiptName, receiptName, category: 'Kitchen' }))),
]);

function OpenedTwice() {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <NotificationProvider>
      <Button.Action label={isOpen ? 'Leave' : 'Come back'} onPress={() => setIsOpen(!isOpen)} />
      <StoryStack>{isOpen && <ReceiptWalletScreen />}</StoryStack>
    </NotificationProvider>
  );
}

const meta = {
  component: OpenedTwice,
  parameters: {
    slices: [...(frame.slices ?? []), appliancesSlice, demoSlice, receiptsSlice],
    epics: [read],
  },
} satisfies Meta<typeof OpenedTwice>;
export default meta;

export const AddedOnAnotherPhone: StoryObj<typeof meta> = {
  async play() {
    // Sets the start again, as a previous run in the same module leaves two receipts behind.
    kept = ['Kettle'];
    await screen.findByText('Kettle');
    await userEvent.click(screen.getByRole('button', { name: 'Leave' }));
    kept = ['Kettle', 'Toaster'];
    await userEvent.click(screen.getByRole('button', { name: 'Come back' }));
    await screen.findByText('Toaster');
    // The list can be scrolled beside its content, too.
    const scrollers = [...document.querySelectorAll('*')].filter((each) => getComputedStyle(each).overflowY === 'auto');
    // Ancestors come before their descendants in document order, so the last match is the
    // innermost scroller around the text.
    const list = scrollers.findLast((each) => each.textContent.includes('Toaster'));
    await expect(list?.clientWidth).toBeGreaterThan(screen.getByTestId('add').clientWidth);
  },
};

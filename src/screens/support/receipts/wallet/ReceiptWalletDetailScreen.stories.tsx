/*
 * Plays three situations on the page of one receipt in which an answer comes late or changes the
 * data: photos that arrive after the page was left, a deletion that ends under another page, and a
 * receipt that has grown since it was first read. The epics answer from Subjects held in module
 * variables, so that each story decides when a request ends. Every story starts with the kettle in
 * the store, and open() then gives the page the matching uuid.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Subject } from 'rxjs';
import { expect, screen, spyOn, userEvent, waitFor } from 'storybook/test';
import { coverPage, openPages } from '@/_shared/blocks/pagesInStory';
import { NavigationService } from '@/app/core/NavigationService';
import { getStore } from '@/app/core/storeHandle';
import { addTexts } from '@/app/core/translate';
import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { frame } from '@/app/frame/register';
import { requestEpic } from '@/app/frame/requestEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { asPage } from '@/notifications/asPage';
import type { Answer } from '@/services/model/endpoint';
import type { Receipt } from '@/services/model/records/Receipt';
import { receiptsSlice } from '../state/receiptsSlice';
import texts from '../texts/en.json';
import { ReceiptWalletDetailScreen } from './ReceiptWalletDetailScreen';

const { actions, selectors } = receiptsSlice;
const photo = { key: 'photo', url: 'https://files.example/photo.jpg' };
const kettle: Receipt = { uuid: 'kettle', receiptName: 'Kettle', category: 'Kitchen', imgs: [photo] };
let deletion: Subject<Answer<unknown>>;
let reading: Subject<Answer<Receipt>>;

const meta = {
  component: ReceiptWalletDetailScreen,
  parameters: {
    slices: [...(frame.slices ?? []), appliancesSlice, demoSlice, receiptsSlice],
    epics: [
      requestEpic('delete', { on: actions.deleteSingleReceiptWallet, call: () => deletion }),
      requestEpic('read', {
        on: actions.getSingleReceiptInWallet,
        // Each read gets a Subject of its own, because answer() completes the current one and a
        // later subscriber to it would receive no value.
        call: () => (reading = new Subject()),
        store: (receipt) => actions.storeSingleReceiptInWallet(receipt),
        loader: actions.setReceiptWalletLoading,
      }),
    ],
  },
  decorators: [asPage],
  beforeEach() {
    addTexts(texts);
    deletion = new Subject();
    // Puts the receipt in the store beforehand, so the page has something to show while its first
    // read is still waiting.
    getStore().dispatch(actions.storeSingleReceiptInWallet(kettle));
  },
} satisfies Meta<typeof ReceiptWalletDetailScreen>;
export default meta;
type Story = StoryObj<typeof meta>;

const open = () => NavigationService.setParams<'ReceiptWalletDetail'>({ uuid: 'kettle' });

function answer(receipt = kettle) {
  reading.next({ status: 200, data: receipt });
  reading.complete();
}

/** Its photos come when the person is already making another receipt. */
export const EditedTooLate: Story = {
  async play() {
    let deliver = (_path: string) => {};
    // The executor runs at once, so deliver is already the real resolver when the story calls it
    // further down.
    const file = new Promise<string>((resolve) => (deliver = resolve));
    spyOn(FileSystemService.getInstance(), 'fetch').mockReturnValue(file as never);
    open();
    await screen.findByTestId('edit');
    answer();
    await waitFor(() => expect(screen.getByTestId('edit')).toBeEnabled());
    await userEvent.click(screen.getByTestId('edit'));
    NavigationService.goBack();
    getStore().dispatch(actions.updateTmpReceipt({ receiptName: 'Toaster' }));
    deliver('file:///photo.jpg');
    // Gives the waiting edit time to go on after the file has come; checked at once, the draft
    // would still be the toaster's even if it were about to be replaced.
    await new Promise((resolve) => setTimeout(resolve, 50));
    await expect(selectors.geTmpReceipt(getStore().getState())?.receiptName).toBe('Toaster');
  },
};

export const DeletedBelowAnotherPage: Story = {
  async play() {
    open();
    await userEvent.click(await screen.findByRole('button', { name: 'Delete receipt' }));
    // The question's button has the same name as the one that opened it, so the last match is
    // taken.
    await userEvent.click((await screen.findAllByRole('button', { name: 'Delete receipt' })).at(-1)!);
    coverPage();
    deletion.next({ status: 200, data: undefined });
    deletion.complete();
    await waitFor(() => expect(openPages()).toEqual(['First', 'Before', 'First']));
  },
};

export const EditedAfterAnotherPhone: Story = {
  async play() {
    spyOn(FileSystemService.getInstance(), 'fetch').mockResolvedValue('file:///photo.jpg' as never);
    // Without real navigation the story stays on this page and looks at the draft alone.
    spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
    open();
    const button = await screen.findByTestId('edit');
    answer();
    await waitFor(() => expect(button).toBeEnabled());
    // The phone is taken up again.
    document.dispatchEvent(new Event('visibilitychange'));
    // The wait makes sure that the second read has begun; an earlier answer would go to the
    // Subject that is already completed.
    await waitFor(() => expect(button).toBeDisabled());
    answer({ ...kettle, imgs: [photo, { ...photo, key: 'guarantee' }] });
    await waitFor(() => expect(button).toBeEnabled());
    await userEvent.click(button);
    // The stored kettle has one photo and the second answer two, so a length of 2 shows that the
    // draft was made from the newer receipt.
    await waitFor(() => expect(selectors.geTmpReceipt(getStore().getState())?.imgs).toHaveLength(2));
  },
};

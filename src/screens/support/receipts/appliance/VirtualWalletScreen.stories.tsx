/*
 * Shows the wallet in the states that are hard to reach by hand: still loading, not readable, and
 * covered by another appliance's page. The stories drive it from outside, by dispatching to the
 * store and by setting route parameters as another page would.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, waitFor, waitForElementToBeRemoved } from 'storybook/test';
import { StoryStack } from '@/_shared/blocks/StoryStack';
import { NavigationService } from '@/app/core/NavigationService';
import { getStore } from '@/app/core/storeHandle';
import { restsUnderOther } from '@/appliances/components/restsUnderOther';
import { frame } from '@/app/frame/register';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { NotificationProvider } from '@/notifications/NotificationProvider';
import { EventFromNav } from '../model/warningModals';
import { receiptsSlice } from '../state/receiptsSlice';
import { VirtualWalletScreen } from './VirtualWalletScreen';

const { setActiveApplianceId, storeAppliances } = appliancesSlice.actions;

const meta = {
  component: VirtualWalletScreen,
  parameters: { slices: [...(frame.slices ?? []), appliancesSlice, demoSlice, receiptsSlice] },
  render: () => (
    <NotificationProvider>
      <StoryStack>
        <VirtualWalletScreen />
      </StoryStack>
    </NotificationProvider>
  ),
} satisfies Meta<typeof VirtualWalletScreen>;
export default meta;

/**
 * Stores one appliance and then makes it the active one, since the screen shows nothing without an
 * active record.
 */
function open(facts: { receiptPhotoFilename?: string }) {
  getStore().dispatch(storeAppliances([{ macAddress: 'a', applianceTypeName: 'WM', ...facts }]));
  getStore().dispatch(setActiveApplianceId('a'));
}

export const StillLoading: StoryObj<typeof meta> = {
  async play() {
    // A file name alone already counts as a receipt, so the button offers to replace it although
    // the file isn't there yet.
    open({ receiptPhotoFilename: 'bill.pdf' });
    await screen.findByRole('button', { name: /Replace receipt/, busy: true });
  },
};

export const NotRead: StoryObj<typeof meta> = {
  async play() {
    open({});
    await screen.findByRole('button', { name: /Add receipt/, busy: true });
    // Ends the loading without a result. A photo that arrives now can't simply be added, as nobody
    // knows whether the cloud has a receipt.
    getStore().dispatch(widgetsSlice.actions.setWalletFailed('a'));
    NavigationService.setParams<'VirtualWallet'>({ photosData: [{ id: '1', mainUri: 'a.jpg', filterUri: 'a.jpg' }] });
    // There may be a receipt, which the photo would replace.
    await screen.findByText(/There may be one already/);
    // With the failure cleared, the question is expected to go as well.
    getStore().dispatch(widgetsSlice.actions.clearVirtualWallet('a'));
    await waitForElementToBeRemoved(() => screen.queryByText(/There may be one already/));
  },
};

/**
 * Wrapped so that the story can see what happens to the wallet while another appliance is active.
 */
const Wallet = restsUnderOther(VirtualWalletScreen);

export const OffersTheDateOfItsOwnReceipt: StoryObj<typeof meta> = {
  render: () => (
    <NotificationProvider>
      <StoryStack>
        <Wallet />
      </StoryStack>
    </NotificationProvider>
  ),
  async play() {
    open({});
    const { dispatch } = getStore();
    const { storeRecognizedDates } = widgetsSlice.actions;
    dispatch(widgetsSlice.actions.clearVirtualWallet('a'));
    dispatch(storeRecognizedDates({ macAddress: 'a', dates: ['2024-03-05'] }));
    // The event names the kind of result and the store holds the date itself; the question needs
    // both.
    NavigationService.setParams<'VirtualWallet'>({ event: { name: EventFromNav.SINGLE_DATE_RECOGNIZED } });
    const question = await screen.findByText(/Your receipt says .*2024/);

    dispatch(setActiveApplianceId('other'));
    // Passes whether the question is hidden or removed, as either counts as not visible.
    await waitFor(() => expect(question).not.toBeVisible());
    // A different year on purpose: if the question took the dates of the wrong appliance, the last
    // check would find 2021 instead of 2024.
    dispatch(storeRecognizedDates({ macAddress: 'other', dates: ['2021-08-17'] }));
    dispatch(setActiveApplianceId('a'));
    await waitFor(() => expect(screen.getByText(/Your receipt says/)).toBeVisible());
    await expect(screen.getByText(/Your receipt says/)).toHaveTextContent('2024');
  },
};

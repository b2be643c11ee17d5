import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { screen, waitForElementToBeRemoved } from 'storybook/test';
import { StoryStack } from '@/_shared/blocks/StoryStack';
import { NavigationService } from '@/app/core/NavigationService';
import { getStore } from '@/app/core/storeHandle';
import { frame } from '@/app/frame/register';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { NotificationProvider } from '@/notifications/NotificationProvider';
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

function open(facts: { receiptPhotoFilename?: string }) {
  getStore().dispatch(storeAppliances([{ macAddress: 'a', applianceTypeName: 'WM', ...facts }]));
  getStore().dispatch(setActiveApplianceId('a'));
}

export const StillLoading: StoryObj<typeof meta> = {
  async play() {
    open({ receiptPhotoFilename: 'bill.pdf' });
    await screen.findByRole('button', { name: /Replace receipt/, busy: true });
  },
};

export const NotRead: StoryObj<typeof meta> = {
  async play() {
    open({});
    await screen.findByRole('button', { name: /Add receipt/, busy: true });
    getStore().dispatch(widgetsSlice.actions.setWalletFailed('a'));
    NavigationService.setParams<'VirtualWallet'>({ photosData: [{ id: '1', mainUri: 'a.jpg', filterUri: 'a.jpg' }] });
    // There may be a receipt, which the photo would replace.
    await screen.findByText(/There may be one already/);
    getStore().dispatch(widgetsSlice.actions.clearVirtualWallet('a'));
    await waitForElementToBeRemoved(() => screen.queryByText(/There may be one already/));
  },
};

import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { screen } from 'storybook/test';
import { StoryStack } from '@/_shared/blocks/StoryStack';
import { getStore } from '@/app/core/storeHandle';
import { frame } from '@/app/frame/register';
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

export const StillLoading: StoryObj<typeof meta> = {
  async play() {
    const washer = { macAddress: 'a', applianceTypeName: 'WM', receiptPhotoFilename: 'bill.pdf' } as const;
    getStore().dispatch(storeAppliances([washer]));
    getStore().dispatch(setActiveApplianceId('a'));
    await screen.findByRole('button', { name: /Replace receipt/, busy: true });
  },
};

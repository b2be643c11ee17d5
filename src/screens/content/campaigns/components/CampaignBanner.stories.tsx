/*
 * Shows the coupon banner in Storybook and plays a claim with its two outcomes. No service is
 * involved: the press sets the loader in the slice, and the story then dispatches the outcome
 * itself. The banner reads both from the store, as it does in the app.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, userEvent } from 'storybook/test';
import { isoDay } from '@/app/core/dates';
import { getStore } from '@/app/core/storeHandle';
import { cmsContent, onePage } from '@/services/model/records/cmsContent';
import { getMappedCouponCampaigns } from '../model/campaignMappers';
import { campaignsSlice } from '../state/campaignsSlice';
import { CampaignBanner } from './CampaignBanner';

const { setCampaignError, setLoadingBanner, storeCampaignsAction } = campaignsSlice.actions;

/**
 * Raw content as the CMS gives it. It goes through the real mapper below, so the stories also
 * depend on these field names.
 */
const coupon = cmsContent(1, 'First bag', {
  slug: 'first-bag',
  colors: { fields: { btnBackgroundColor: '#FFF3CF', btnTextColor: '#313131' } },
  active_colors: { fields: { activeBtnBackgroundColor: '#0A4A68', activeBtnTextColor: '#FFFFFF' } },
  detail: {
    fields: {
      headText: '10 € off the first bag',
      description: 'Food mixed for the age and weight of your pet, brought to your door.',
      subDescription: 'This is how you get it:',
      points: ['Claim your coupon here.', 'Copy its code.', 'Enter it in the shop when you pay.'],
      detailBannerTitleTxt: '10 € off',
      detailBannerSubtitleTxt: 'While stocks last',
      detailBannerActiveTitleTxt: 'The coupon is yours',
    },
  },
});

const meta = {
  title: 'Content/Campaign',
  component: CampaignBanner,
  parameters: { slices: [campaignsSlice] },
  args: {
    manager: { id: '2', campaignOrder: '1', isActive: false, campaignDateTo: isoDay(new Date()) },
    content: getMappedCouponCampaigns(onePage([coupon]), 'en-GB')[0]!,
    // Sets the loader alone, so it stays until `claim` dispatches the outcome.
    sendActivateCampaign: () => getStore().dispatch(setLoadingBanner(true)),
  },
} satisfies Meta<typeof CampaignBanner>;
export default meta;
type Story = StoryObj<typeof meta>;

/**
 * Waits for the loader before it goes on, and takes it away after the outcome, because the banner
 * hides a failure while it's loading.
 */
async function claim(...outcome: { type: string }[]) {
  await userEvent.click(await screen.findByRole('button', { name: 'Claim the coupon' }));
  await screen.findByLabelText('Claiming your coupon');
  for (const action of [...outcome, setLoadingBanner(false)]) getStore().dispatch(action);
}

/**
 * The number 2 matches the manager's id '2', as ids are compared as text. The manager itself stays
 * inactive, so the change comes from the stored claim alone.
 */
export const Claimed: Story = {
  async play() {
    await screen.findByText(/^In the app until/);
    await claim(storeCampaignsAction([{ idCampaignManager: 2, code: 'PAWS10' }]));
    await screen.findByText('PAWS10');
    await screen.findByText(/^In the app until/);
    await expect(screen.queryByText('While stocks last')).toBeNull();
  },
};

export const Refused: Story = {
  async play() {
    await claim(setCampaignError(true));
    await screen.findByText('We couldn’t claim it');
    await expect(screen.queryByText(/your connection/)).toBeNull();
  },
};

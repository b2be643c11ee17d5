/*
 * Connects the coupon banner to the store: its claim is dispatched as `activateCampaignAction`,
 * while the manager and content pass through unchanged from the parent.
 */
import { useAppDispatch } from '@/app/core/hooks';
import { campaignsSlice } from '../state/campaignsSlice';
import { CampaignBanner, type CampaignBannerProps } from './CampaignBanner';

const { activateCampaignAction } = campaignsSlice.actions;

export function CampaignBannerContainer(campaign: Omit<CampaignBannerProps, 'sendActivateCampaign'>) {
  const dispatch = useAppDispatch();
  return (
    <CampaignBanner {...campaign} sendActivateCampaign={(activation) => dispatch(activateCampaignAction(activation))} />
  );
}

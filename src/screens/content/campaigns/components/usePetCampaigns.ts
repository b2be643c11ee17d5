import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { getActiveCampaigns, getCurrentCampaignManager } from '../model/currentCampaigns';
import { campaignsSlice } from '../state/campaignsSlice';

const { actions, selectors } = campaignsSlice;

/** Asks for the pets' campaigns, and gives those that run today as `getPetBannerData` takes them. */
export function usePetCampaigns() {
  const dispatch = useAppDispatch();
  const claimed = useAppSelector(selectors.selectCampaigns);
  const managers = getCurrentCampaignManager(useAppSelector(selectors.selectPetCampaignsManager));
  const externals = useAppSelector(selectors.selectPetExternalCampaigns);
  const coupons = useAppSelector(selectors.selectPetCouponCampaigns);

  useEffect(() => {
    dispatch(actions.retrieveCampaignsAction());
    dispatch(actions.retrievePetExternalCampaignsAction());
    dispatch(actions.retrievePetCouponCampaignsAction());
  }, [dispatch]);

  // Reloads after a claim, as `isActive` depends on it, and the epic only reloads the wine cellar's campaigns.
  useEffect(() => {
    dispatch(actions.retrievePetCampaignsManagerAction());
  }, [claimed, dispatch]);

  return { managers, contents: getActiveCampaigns(managers, externals, coupons) };
}

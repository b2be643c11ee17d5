import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { getActiveCampaigns, getCurrentCampaignManager } from '@/screens/content/campaigns/model/currentCampaigns';
import { campaignsSlice } from '@/screens/content/campaigns/state/campaignsSlice';

const { actions, selectors } = campaignsSlice;

/** The wine campaigns that run today, each manager with its content at the same place. */
export function useWineCampaigns() {
  const dispatch = useAppDispatch();
  const allManagers = useAppSelector(selectors.selectCampaignsManager);
  const managers = getCurrentCampaignManager(allManagers);
  const externals = useAppSelector(selectors.selectExternalCampaigns);
  const coupons = useAppSelector(selectors.selectCouponCampaigns);

  useEffect(() => {
    // What has been claimed is followed by the managers.
    dispatch(actions.retrieveCampaignsAction());
    dispatch(actions.retrieveExternalCampaignsAction());
    dispatch(actions.retrieveCouponCampaignsAction());
  }, [dispatch]);

  const isKnown = Boolean(allManagers && externals && coupons);
  return { managers, contents: getActiveCampaigns(managers, externals, coupons), isKnown };
}

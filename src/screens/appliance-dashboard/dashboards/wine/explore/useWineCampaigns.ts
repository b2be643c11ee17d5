import { useCallback, useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { getActiveCampaigns, getCurrentCampaignManager } from '@/screens/content/campaigns/model/currentCampaigns';
import { campaignsSlice } from '@/screens/content/campaigns/state/campaignsSlice';

const { actions, selectors } = campaignsSlice;

/** The current wine campaigns. `managers` and `contents` have the same order. */
export function useWineCampaigns() {
  const dispatch = useAppDispatch();
  const allManagers = useAppSelector(selectors.selectCampaignsManager);
  const managers = getCurrentCampaignManager(allManagers);
  const externals = useAppSelector(selectors.selectExternalCampaigns);
  const coupons = useAppSelector(selectors.selectCouponCampaigns);

  const ask = useCallback(() => {
    // The managers are requested again after the claimed campaigns, as they depend on them.
    dispatch(actions.retrieveCampaignsAction());
    dispatch(actions.retrieveCampaignsManagerAction());
    dispatch(actions.retrieveExternalCampaignsAction());
    dispatch(actions.retrieveCouponCampaignsAction());
  }, [dispatch]);
  useEffect(ask, [ask]);

  const isKnown = Boolean(allManagers && externals && coupons);
  return { managers, contents: getActiveCampaigns(managers, externals, coupons), isKnown, ask };
}

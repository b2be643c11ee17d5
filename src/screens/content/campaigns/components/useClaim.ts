import { useState } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { campaignsSlice } from '../state/campaignsSlice';

const { selectors } = campaignsSlice;

/** The claim status of one coupon. Needed because the slice's flags are about the last claim, of any coupon. */
export function useClaim(managerId: string) {
  const [tried, setTried] = useState<string>();
  const campaigns = useAppSelector(selectors.selectCampaigns);
  const isLoading = useAppSelector(selectors.selectLoadingBanner);
  const hasFailed = useAppSelector(selectors.selectCampaignError);
  const isOwn = tried === managerId;

  return {
    claimed: campaigns?.find(({ idCampaignManager }) => String(idCampaignManager) === managerId),
    isLoading: isOwn && isLoading,
    hasFailed: isOwn && hasFailed && !isLoading,
    noteTry: () => setTried(managerId),
  };
}

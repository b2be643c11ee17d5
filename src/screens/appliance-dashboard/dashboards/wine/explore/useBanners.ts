import { NavigationService } from '@/app/core/NavigationService';
import type { OnCouponPress } from '@/screens/content/campaigns/bannerBasics';
import { getExploreBannerData } from '@/screens/content/campaigns/getExploreBannerData';
import { useWineCampaigns } from './useWineCampaigns';

export type ExploreBanner = NonNullable<ReturnType<typeof getExploreBannerData>[number]>;

/** Opens the page on which a coupon can be claimed. */
export const openOffer: OnCouponPress = ({ manager }) => NavigationService.navigate('WineOffer', { id: manager.id });

/** The banners of the wine campaigns. */
export function useBanners(): readonly ExploreBanner[] {
  const { managers, contents } = useWineCampaigns();
  return getExploreBannerData(openOffer, managers, contents).filter((banner) => banner !== undefined);
}

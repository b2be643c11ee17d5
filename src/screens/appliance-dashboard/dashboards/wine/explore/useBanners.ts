import { NavigationService } from '@/app/core/NavigationService';
import { getExploreBannerData } from '@/screens/content/campaigns/getExploreBannerData';
import { useWineCampaigns } from './useWineCampaigns';

export type ExploreBanner = NonNullable<ReturnType<typeof getExploreBannerData>[number]>;

/** The banners of the wine campaigns. One for a coupon leads to where that is claimed. */
export function useBanners(): readonly ExploreBanner[] {
  const { managers, contents } = useWineCampaigns();
  const banners = getExploreBannerData(
    ({ manager }) => NavigationService.navigate('WineOffer', { id: manager.id }),
    managers,
    contents,
  );
  return banners.filter((banner) => banner !== undefined);
}

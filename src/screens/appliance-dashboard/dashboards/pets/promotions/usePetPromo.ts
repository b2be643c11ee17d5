import { NavigationService } from '@/app/core/NavigationService';
import { usePetCampaigns } from '@/screens/content/campaigns/components/usePetCampaigns';
import { getPetBannerData } from '@/screens/content/campaigns/featuredBannerData';
import type { PetCampaignScreen } from '@/screens/content/campaigns/model/campaignEnums';

/** The banners of a screen, the most important first. A coupon leads to the page on which it's claimed. */
export function usePetPromo(screen: PetCampaignScreen) {
  const { managers, contents } = usePetCampaigns();
  const banners = getPetBannerData(
    managers,
    ({ manager }) => NavigationService.navigate('PetCoupon', { managerId: manager.id }),
    screen,
    contents,
  );
  return banners.filter((banner) => banner !== undefined);
}

export type PetBanner = ReturnType<typeof usePetPromo>[number];

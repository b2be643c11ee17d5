import { NavigationService } from '@/app/core/NavigationService';
import { Offers } from '@/screens/content/campaigns/components/Offers';
import { usePetCampaigns } from '@/screens/content/campaigns/components/usePetCampaigns';
import { getPetBannerData } from '@/screens/content/campaigns/featuredBannerData';
import type { PetCampaignScreen } from '@/screens/content/campaigns/model/campaignEnums';
import { offersOfBanners } from '@/screens/content/campaigns/offers';

/** The promotions for a screen, in order of priority. A coupon opens the page for claiming it. */
export function PromoBanners({ screen }: { screen: PetCampaignScreen }) {
  const { managers, contents } = usePetCampaigns();
  const banners = getPetBannerData(
    managers,
    ({ manager }) => NavigationService.navigate('PetCoupon', { managerId: manager.id }),
    screen,
    contents,
  );
  return <Offers offers={offersOfBanners(banners, 'pet')} />;
}

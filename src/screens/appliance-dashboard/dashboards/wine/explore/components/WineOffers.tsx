/*
 * Two thin adapters feed the same Offers component from the wine campaigns, one through featured
 * banners and the other through tickets. Both open an offer with openOffer.
 */
import { Offers } from '@/screens/content/campaigns/components/Offers';
import { getFeaturedBannerData } from '@/screens/content/campaigns/featuredBannerData';
import { offersOfBanners, offersOfTickets } from '@/screens/content/campaigns/offers';
import { getWinelistBannerData } from '@/screens/content/campaigns/ticketData';
import { openOffer } from '../useBanners';
import { useWineCampaigns } from '../useWineCampaigns';

/** Promotions on the page with the shops. */
export function FeaturedOffers() {
  const { managers, contents } = useWineCampaigns();
  return <Offers offers={offersOfBanners(getFeaturedBannerData(managers, openOffer, contents))} />;
}

/** Promotions below a cellar's wines. */
export function WineListOffers() {
  const { managers, contents } = useWineCampaigns();
  // This helper takes the open handler first, while the one for featured banners takes the
  // managers first.
  return <Offers offers={offersOfTickets(getWinelistBannerData(openOffer, managers, contents))} />;
}

import { useWindowDimensions, View } from 'react-native';
import type { PetCampaignScreen } from '@/screens/content/campaigns/model/campaignEnums';
import { Strip } from '../components/Strip';
import { PromoBannerCard } from './PromoBannerCard';
import { usePetPromo } from './usePetPromo';

/** The offers for a screen, side by side. Nothing where there are none. */
export function PromoBanners({ screen }: { screen: PetCampaignScreen }) {
  const banners = usePetPromo(screen);
  const width = Math.min(useWindowDimensions().width, 480) - (banners.length > 1 ? 64 : 32);
  if (banners.length === 0) return null;
  return (
    <Strip>
      {banners.map((banner) => (
        <View key={banner.campaignManagerId} style={{ width }}>
          <PromoBannerCard data={banner} />
        </View>
      ))}
    </Strip>
  );
}

import { useWindowDimensions, View } from 'react-native';
import { Strip } from '@/_shared/design-system/components/layout/Strip';
import type { Offer } from '../model/Offer';
import { OfferCard } from './OfferCard';

/** The offers of a page, side by side. Nothing where there are none. */
export function Offers({ offers }: { offers: readonly Offer[] }) {
  const width = Math.min(useWindowDimensions().width, 480) - (offers.length > 1 ? 64 : 32);
  if (offers.length === 0) return null;
  return (
    <Strip>
      {offers.map((offer) => (
        <View key={offer.id} style={{ width }}>
          <OfferCard offer={offer} />
        </View>
      ))}
    </Strip>
  );
}

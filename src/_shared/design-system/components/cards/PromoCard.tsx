import { contentPicture } from '@/media/pictures/model/contentPicture';
import type { BoxProps } from '../Box';
import { PictureCard } from './PictureCard';

interface PromoCardProps {
  cardWidth?: BoxProps['width'];
  title?: string;
  description?: string;
  /** The picture's address. */
  uri?: string;
  onPress?: () => void;
}

/** A promotion, as high as the cards beside it. Callers spread the whole record into the props. */
export const PromoCard = ({ cardWidth, title, description, uri, onPress }: PromoCardProps) => (
  <PictureCard
    width={cardWidth}
    flexGrow={1}
    image={contentPicture('offer', uri)}
    imageHeight={112}
    title={title}
    description={description}
    onPress={onPress}
  />
);

PromoCard.displayName = 'Cards.PromoCard';

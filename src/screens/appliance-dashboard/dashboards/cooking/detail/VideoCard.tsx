/*
 * Draws a picture with a darkened layer and a play badge over it, as one card that can be pressed.
 * The layer comes after the picture so that it lies on top, and what a press does is left to the
 * caller.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { translate } from '@/app/core/translate';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import { PlayBadge } from '../cards/PlayBadge';

export interface VideoCardProps {
  /**
   * Without an image the card keeps its height and shows just the darkened layer and the badge.
   */
  image?: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A preview card for a video. It doesn't play the video itself. */
export const VideoCard = ({ image, onPress, style }: VideoCardProps) => (
  <CardFrame
    height={140}
    borderRadiusKey="kuv_sem_border_radius_lg"
    accessibilityLabel={translate('RECIPE_PAGE.VIDEO.PLAY')}
    onPress={onPress}
    style={style}
  >
    {!!image && <Picture source={contentPicture('recipe', image)} />}
    <Box style={StyleSheet.absoluteFill} alignItems="center" justifyContent="center" backgroundColor="rgba(0,0,0,0.3)">
      <PlayBadge />
    </Box>
  </CardFrame>
);

/*
 * Draws a card with a picture, and a title with an optional description below it. The same card
 * serves as a button or as plain content, depending on whether it gets an action.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import { contentPicture } from '@/media/pictures/model/contentPicture';

interface Props {
  /**
   * May be undefined; the picture's place keeps its height in the layout either way.
   */
  picture: string | undefined;
  pictureHeight?: number;
  title: string;
  description?: string;
  /**
   * Without it the card has neither the role of a button nor the arrow, so it doesn't look or
   * sound as if it could be pressed.
   */
  onPress?: () => void;
}

/** A picture with a short text below, for a feature or a step. */
export function OvenPictureCard({ picture, pictureHeight = 160, title, description, onPress }: Props) {
  return (
    <CardFrame flexGrow={1} borderRadiusKey="kuv_sem_border_radius_lg">
      <Box onPress={onPress} accessibilityRole={onPress && 'button'}>
        <Picture source={contentPicture('hint', picture)} height={pictureHeight} />
        <Box flexDirection="row" alignItems="center" gap={8} padding={16}>
          <Box flex={1}>
            <ItemCore title={title} description={description} />
          </Box>
          {onPress && <IconMonochrome name="icon.common.chevron-right" />}
        </Box>
      </Box>
    </CardFrame>
  );
}

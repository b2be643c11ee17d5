/*
 * Draws a card as a picture with texts below it, an optional badge for new content and an optional
 * foot with an action. While loading, a skeleton of the same width stands in for it. The card's
 * props go on whole to the texts and the foot. Which of the two press handlers are given decides
 * what is a button: the content, the foot, both or neither.
 */
import { View, type DimensionValue } from 'react-native';
import { EditorialSkeleton } from '@/_shared/design-system/components/cards/EditorialSkeleton';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { shadows } from '@/_shared/design-system/model/legacyTheme';
import { translate } from '@/app/core/translate';
import { ImageCardFoot } from './ImageCardFoot';
import type { ImageCardItem, ImageCardProps } from './ImageCardProps';
import { imageCardStyles as styles } from './imageCardStyles';
import { ImageCardTexts } from './ImageCardTexts';
import { KitBadge } from '../visuals/KitBadge';

/** A card with a picture: a recipe, a tip, a video. */
export function ImageCard<Item extends ImageCardItem>(ofItem: ImageCardProps<Item>) {
  const props = ofItem as unknown as ImageCardProps;
  const { item, onPress, onItemPress, hideBottomButtons = false, fullWidth = false, imageGradient = true } = props;
  // The item's flags count only while the `isNew` prop is undefined. Passing false silences them,
  // though `showBadgeNew` still brings the badge.
  const { isNew = item.isNew || item.hasNewItems, showBadgeNew } = props;
  const usualWidth: DimensionValue = fullWidth || props.isCarouselItem ? '100%' : '48%';
  const width = props.computedWidth ?? usualWidth;
  if (props.loading) return <EditorialSkeleton width={width} image title description />;

  // An empty `image` falls through to `imagePath`. With neither, the placeholder is drawn, without
  // the shade.
  const address = item.image || item.imagePath;
  const foot = !hideBottomButtons && <ImageCardFoot {...props} />;
  const content = (
    <>
      <View style={styles.picture}>
        <Picture source={address ? { uri: address } : props.placeholder} height={props.imageHeight ?? 120} />
        {imageGradient && !!address && <View style={styles.shade} />}
      </View>
      {(isNew || showBadgeNew) && (
        <View style={styles.badge}>
          <KitBadge label={translate('GLOBALS.GENERAL.NEW')} />
        </View>
      )}
      <ImageCardTexts {...props} />
      {/* With its own action it has to be outside the card's button. */}
      {!onItemPress && foot}
    </>
  );
  return (
    <View style={[styles.card, { width }, props.withShadow && shadows.little, props.wrapperStyle]}>
      {onPress ? (
        <CustomPressable onPress={onPress} style={styles.pressable} pressableStyle={styles.pressed}>
          {content}
        </CustomPressable>
      ) : (
        content
      )}
      {onItemPress && foot}
    </View>
  );
}

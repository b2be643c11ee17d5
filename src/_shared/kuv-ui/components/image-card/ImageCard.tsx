import { StyleSheet, View, type DimensionValue } from 'react-native';
import { EditorialSkeleton } from '@/_shared/design-system/components/cards/EditorialSkeleton';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { shadows, sizes, spacing } from '@/_shared/design-system/model/legacyTheme';
import { translate } from '@/app/core/translate';
import { ht } from '@/app/frame/translations/ht';
import { gradientFill } from '../charts/gradientFill';
import { Divider } from '../visuals/Divider';
import { ForwardSign } from '../visuals/ForwardSign';
import { TypedText } from '../visuals/TypedText';
import type { ImageCardItem, ImageCardProps } from './ImageCardProps';
import { KitBadge } from '../visuals/KitBadge';

/** What a card offers to do. */
function ImageCardFoot({ item, onItemPress, bottomButtonString, fullWidth }: ImageCardProps) {
  const title = translate(item.title ?? '');
  const action = (
    <>
      <TypedText type="BUTTON" numberOfLines={1} style={styles.actionText}>
        {translate(bottomButtonString ?? 'GLOBALS.GENERAL.DETAILS')}
      </TypedText>
      <ForwardSign shape="arrow" style={styles.arrow} />
    </>
  );
  return (
    <>
      <Divider style={styles.separator} />
      <View
        role="group"
        testID={title}
        accessibilityLabel={title}
        style={[styles.bottom, { paddingStart: fullWidth ? 0 : 30 }]}
      >
        {onItemPress ? (
          <CustomPressable accessibilityRole="button" onPress={() => onItemPress(item)} style={styles.action}>
            {action}
          </CustomPressable>
        ) : (
          <View style={styles.action}>{action}</View>
        )}
      </View>
    </>
  );
}

/** If the text has no translation, it's shown as it is in the data. */
const textOf = (text: string) => {
  const translated = ht(text);
  return translated === ' ' ? text : translated;
};

/** The texts of a card, under its picture. */
function ImageCardTexts(props: ImageCardProps) {
  const { item, fullWidth, fromSaC, totalIngredients, nIngredients = 0 } = props;
  const isTroubleshooting = item.applianceType === 'CVC' && item.id === 'CVC#TROUBLESHOOTING_CVC';
  const description = isTroubleshooting ? 'CVC.TOUBLESHOOTING.DESC' : item.description || item.itemDescription;
  return (
    <View style={[styles.content, fullWidth ? styles.fullWidthContent : styles.halfWidthContent]}>
      <View style={[fromSaC ? styles.recipeTextBox : styles.textBox, props.textWrapperStyle]}>
        <TypedText
          type="SUBTITLE"
          numberOfLines={props.titleNumberLines ?? 1}
          customStyle={[styles.title, props.titleStyle]}
        >
          {textOf(item.title ?? '')}
        </TypedText>
        {!!description && (
          <TypedText
            type="DESCRIPTION"
            numberOfLines={props.descriptionNumberLines ?? 2}
            customStyle={styles.description}
          >
            {textOf(description)}
          </TypedText>
        )}
        {!!totalIngredients && (
          <TypedText type="SMALL_LABEL_BOLD">
            {translate('KUV_UI.CARD.INGREDIENTS', { found: nIngredients, total: totalIngredients })}
          </TypedText>
        )}
      </View>
    </View>
  );
}

/** A card with a picture: a recipe, a tip, a video. */
export function ImageCard<Item extends ImageCardItem>(ofItem: ImageCardProps<Item>) {
  const props = ofItem as unknown as ImageCardProps;
  const { item, onPress, onItemPress, hideBottomButtons = false, fullWidth = false, imageGradient = true } = props;
  const { isNew = item.isNew || item.hasNewItems, showBadgeNew } = props;
  const usualWidth: DimensionValue = fullWidth || props.isCarouselItem ? '100%' : '48%';
  const width = props.computedWidth ?? usualWidth;
  if (props.loading) return <EditorialSkeleton width={width} image title description />;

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
        <CustomPressable
          accessibilityRole="button"
          onPress={onPress}
          style={styles.pressable}
          pressableStyle={styles.pressed}
        >
          {content}
        </CustomPressable>
      ) : (
        content
      )}
      {onItemPress && foot}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 10, backgroundColor: colors.solidWhite },
  pressable: { borderRadius: 10 },
  pressed: { borderRadius: 10, backgroundColor: colors.lightGrayAlpha2 },
  picture: { overflow: 'hidden', borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  shade: {
    ...StyleSheet.absoluteFill,
    ...gradientFill([colors.transparent, colors.transparent, colors.blackAlpha5], 180),
  },
  badge: { position: 'absolute', top: spacing.m, start: spacing.m },
  content: { flexGrow: 1, padding: 12 },
  fullWidthContent: { width: '100%' },
  halfWidthContent: { minHeight: 48 },
  textBox: { gap: spacing.s },
  // Recipes stand beside each other, with titles of one or two lines.
  recipeTextBox: { gap: spacing.s, minHeight: 64 },
  title: { fontSize: sizes.littleMedium },
  description: { color: colors.doveGrey },
  separator: { marginHorizontal: 12 },
  bottom: { flexDirection: 'row', justifyContent: 'flex-end', paddingEnd: spacing.m, paddingBottom: 0 },
  action: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, minHeight: 44 },
  actionText: { flexShrink: 1, paddingHorizontal: 0, color: colors.veniceBlu },
  arrow: { fontSize: 32, color: colors.veniceBlu },
});

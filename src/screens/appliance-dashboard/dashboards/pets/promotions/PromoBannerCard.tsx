/*
 * Draws one pet promotion as a card of fixed height: a background picture, a product picture at
 * the end side, and the text with its button at the start side. The texts, colours, pictures and
 * the action of the button all come from a banner made by usePetPromo.
 */
import { StyleSheet, View } from 'react-native';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import type { PetBanner } from './usePetPromo';

/** An offer: its words and button on the left, the product on the right. */
export function PromoBannerCard({ data }: { data: PetBanner }) {
  // The colours may be missing. An empty string also falls back, because `||` is used: white for
  // the text and the button, and a dark colour for the button's label.
  const { featuredBannerText, featuredButtonText, btnBackgroundColor, btnTextColor, textColor } = data;
  // The order matters: later children are painted over earlier ones, so the background has to come
  // first and the words last.
  return (
    <CardFrame height={160} borderRadius={16}>
      <View style={StyleSheet.absoluteFill}>
        <Picture source={contentPicture('offer', data.featuredBannerBackgroundImage)} />
      </View>
      <View style={styles.product}>
        <Picture source={contentPicture('pet', data.featuredBannerProductImage)} />
      </View>
      <View style={styles.words}>
        <Typography variant="title_sm" numberOfLines={3} color={textColor || colors.solidWhite}>
          {featuredBannerText}
        </Typography>
        <CustomPressable
          accessibilityRole="button"
          onPress={data.buttonOnPress}
          style={[styles.button, { backgroundColor: btnBackgroundColor || colors.solidWhite }]}
        >
          <Typography variant="body_sm_bold" numberOfLines={1} color={btnTextColor || colors.mineShaft}>
            {featuredButtonText}
          </Typography>
        </CustomPressable>
      </View>
    </CardFrame>
  );
}

/**
 * The widths add up to 100% (42% and 58%), so the words don't run over the product. `end` follows
 * the writing direction, so the product changes sides in a right-to-left layout.
 */
const styles = StyleSheet.create({
  product: { position: 'absolute', top: 0, end: 0, bottom: 0, width: '42%' },
  words: { flex: 1, width: '58%', justifyContent: 'space-between', alignItems: 'flex-start', padding: 16 },
  button: { maxWidth: '100%', minHeight: 40, justifyContent: 'center', paddingHorizontal: 16, borderRadius: 20 },
});

/*
 * Draws an offer as a card in layers: the background picture fills it, the product covers the far
 * side, and the words with the button come last, so they lie on top. Texts, colours and the press
 * handler come from the offer, with defaults for the colours it lacks.
 */
import { StyleSheet, View } from 'react-native';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useTextSize } from '@/_shared/design-system/components/useTextSize';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import type { Offer } from '../model/Offer';

/** An offer: its words and button on the left, the product on the right. */
export function OfferCard({ offer }: { offer: Offer }) {
  // The default kind applies when `imageKind` is undefined. The colours below use `||` instead, so
  // an empty text falls back to the default too.
  const { title, hasBigTitle, buttonText, image, imageKind = 'offer', backgroundImage } = offer;
  return (
    <CardFrame height={useTextSize(160)} borderRadius={16}>
      <View style={StyleSheet.absoluteFill}>
        <Picture source={contentPicture('offer', backgroundImage)} />
      </View>
      <View style={styles.product}>
        <Picture source={contentPicture(imageKind, image)} />
      </View>
      <View style={styles.words}>
        <Typography
          variant={hasBigTitle ? 'title_md' : 'title_sm'}
          numberOfLines={3}
          color={offer.textColor || colors.solidWhite}
        >
          {title}
        </Typography>
        <CustomPressable
          onPress={offer.onPress}
          style={[styles.button, { backgroundColor: offer.buttonBackgroundColor || colors.solidWhite }]}
        >
          <Typography variant="body_sm_bold" numberOfLines={1} color={offer.buttonTextColor || colors.mineShaft}>
            {buttonText}
          </Typography>
        </CustomPressable>
      </View>
    </CardFrame>
  );
}

/**
 * The two widths add up to 100%, so the words don't run into the product. `maxWidth` keeps a long
 * button label within its column, where it's cut to one line.
 */
const styles = StyleSheet.create({
  product: { position: 'absolute', top: 0, end: 0, bottom: 0, width: '42%' },
  words: { flex: 1, width: '58%', justifyContent: 'space-between', alignItems: 'flex-start', padding: 16 },
  button: { maxWidth: '100%', minHeight: 40, justifyContent: 'center', paddingHorizontal: 16, borderRadius: 20 },
});

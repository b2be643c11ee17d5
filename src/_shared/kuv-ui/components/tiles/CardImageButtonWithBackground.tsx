/*
 * Builds a banner from layers: a background picture, a dark shade, the texts with a button, and a
 * product picture at the end. Each part but the shade appears only if its prop has a value, so a
 * banner may lack any of them. The button is a `ButtonTextPrimaryEmoji` whose colours and border
 * are replaced here.
 */
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTextSize } from '@/_shared/design-system/components/useTextSize';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { families, sizes } from '@/_shared/design-system/model/legacyTheme';
import { ButtonTextPrimaryEmoji } from '../text-buttons/ButtonTextPrimaryEmoji';
import { gradientFill } from '../charts/gradientFill';
import { TypedText } from '../visuals/TypedText';

interface CardImageButtonWithBackgroundProps {
  /** Addresses of pictures: behind everything, the headline, the product. */
  backgroundImage?: string | null;
  /**
   * Shown above `text`, not instead of it, if both are given.
   */
  textImage?: string | null;
  productImage?: string | null;
  text?: string;
  subtitle?: string;
  /**
   * Without it there is no button, even if `onPressButton` is given.
   */
  textButton?: string;
  textColorButton?: string;
  backgroundColorButton?: string;
  onPressButton?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** An advertisement with a picture of what it's for. */
export function CardImageButtonWithBackground(props: CardImageButtonWithBackgroundProps) {
  const { backgroundImage, textImage, productImage, text, subtitle, textButton, onPressButton, style } = props;
  // The defaults stand in only for undefined, so an empty string would be passed on as it is.
  const { textColorButton = colors.monarch, backgroundColorButton = colors.solidWhite } = props;
  // The order of the children is the order of the layers: the shade must follow the background to
  // darken it and precede the content to leave that bright. `!!` turns an empty string into false,
  // since React Native rejects bare strings inside a `View`.
  return (
    <View style={[styles.banner, { maxHeight: useTextSize(350) }, style]}>
      {!!backgroundImage && <Image source={{ uri: backgroundImage }} resizeMode="cover" style={styles.fill} />}
      <View style={[styles.fill, styles.shade]} />
      <View style={[styles.content, !!productImage && styles.besideProduct]}>
        {!!textImage && <Image source={{ uri: textImage }} resizeMode="contain" style={styles.headline} />}
        {!!text && <TypedText customStyle={styles.text}>{text}</TypedText>}
        {!!subtitle && <TypedText customStyle={styles.subtitle}>{subtitle}</TypedText>}
        {!!textButton && (
          <ButtonTextPrimaryEmoji
            onPress={onPressButton}
            style={[styles.button, { backgroundColor: backgroundColorButton }]}
            textStyle={{ color: textColorButton }}
          >
            {textButton}
          </ButtonTextPrimaryEmoji>
        )}
      </View>
      {!!productImage && <Image source={{ uri: productImage }} resizeMode="contain" style={styles.product} />}
    </View>
  );
}

/**
 * `besideProduct` keeps 110 free at the end: the product's width of 100 and 10 of space. The
 * button's automatic top margin pushes it to the bottom of the content, and its `borderWidth` of 0
 * removes the outline of `ButtonTextPrimaryEmoji`.
 */
const styles = StyleSheet.create({
  banner: {
    width: '100%',
    minHeight: 224,
    marginBottom: 20,
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: colors.darkGrey,
  },
  fill: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  // The texts are white, whatever the picture.
  shade: gradientFill([colors.blackAlpha7, colors.blackAlpha5, colors.transparent], 90),
  content: { flexGrow: 1, gap: 4, padding: 10, paddingTop: 16, paddingBottom: 24 },
  besideProduct: { paddingEnd: 110 },
  headline: { width: 184, maxWidth: '100%', height: 74 },
  text: { fontFamily: families.boldItalic, fontSize: sizes.medLarge, color: colors.solidWhite },
  subtitle: { fontFamily: families.regularItalic, fontSize: sizes.medium, color: colors.solidWhite },
  button: { alignSelf: 'flex-start', minWidth: '50%', marginTop: 'auto', marginBottom: 0, borderWidth: 0 },
  product: { position: 'absolute', end: 0, bottom: 0, zIndex: 10, width: 100, height: 206 },
});

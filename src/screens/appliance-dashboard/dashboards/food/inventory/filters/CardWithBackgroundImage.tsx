/*
 * Draws a centred sentence, with a button if wanted, on a rounded card with a faint icon behind
 * it. Three nested views divide the work: the outer one sets the distance to the surroundings, the
 * middle one carries shadow and colour, and the inner one clips the icon and lays out the content.
 * Each style prop is applied after the defaults of one layer, so it overrides them there.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useIsLargeText } from '@/_shared/design-system/components/useIsLargeText';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { shadows } from '@/_shared/design-system/model/legacyTheme';
import { IconSvgChar } from '@/_shared/kuv-ui/components/visuals/IconSvgChar';
import type { IconName } from '@/_shared/kuv-ui/components/visuals/model/IconName';

interface CardWithBackgroundImageProps {
  description: string;
  /** Without it no button is shown. */
  buttonText?: string;
  /**
   * May be missing even when there is a button text; the button is then shown and a press does
   * nothing.
   */
  onPress?: () => void;
  iconName?: IconName;
  /**
   * The icon's width, 220 by default. What reaches beyond the card is cut off.
   */
  iconSize?: number;
  iconColor?: string;
  /**
   * Removes the shadow alone; the coloured ground stays.
   */
  disableShadow?: boolean;
  wrapperStyle?: StyleProp<ViewStyle>;
  /**
   * Can undo the minimum height of 120, as the hints in `FilterGroup` do with 0.
   */
  cardContainerStyle?: StyleProp<ViewStyle>;
  bgContainerStyle?: StyleProp<ViewStyle>;
  customDescriptionStytle?: StyleProp<TextStyle>;
  customButtonStyle?: StyleProp<ViewStyle>;
}

/** A sentence over a large, faint icon. */
export function CardWithBackgroundImage(props: CardWithBackgroundImageProps) {
  const { description, buttonText, iconName, iconSize = 220, iconColor = colors.solidWhite } = props;
  // Text is normally cut after two lines. Large text gets as many as it needs, and the card grows
  // with it.
  const isLargeText = useIsLargeText();
  return (
    <View style={[styles.wrapper, props.wrapperStyle]}>
      {/* The shadow needs a view of its own, since the card has `overflow: hidden`. */}
      <View style={[styles.ground, !props.disableShadow && shadows.large]}>
        <View style={[styles.card, props.cardContainerStyle]}>
          <View style={[styles.background, props.bgContainerStyle]}>
            <IconSvgChar iconName={iconName} width={iconSize} color={iconColor} />
          </View>
          <Typography
            variant="body_sm_regular"
            lineHeight={22}
            textAlign="center"
            numberOfLines={isLargeText ? undefined : 2}
            style={props.customDescriptionStytle}
          >
            {description}
          </Typography>
          {!!buttonText && (
            <View style={[styles.button, props.customButtonStyle]}>
              <ActionButton label={buttonText} variant="secondary" isFullWidth onPress={() => props.onPress?.()} />
            </View>
          )}
        </View>
      </View>
    </View>
  );
}

/**
 * The icon is positioned absolutely, so it takes no room and the sentence stays centred. `end:
 * -30` moves it past the card's end edge, which is the left one in right-to-left layouts. `ground`
 * repeats the radius of 12 so that its corners match the card's.
 */
const styles = StyleSheet.create({
  wrapper: { width: '100%', marginTop: 23, marginBottom: 40, paddingHorizontal: 16 },
  ground: { borderRadius: 12, backgroundColor: colors.botticelli },
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    minHeight: 120,
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderRadius: 12,
    overflow: 'hidden',
  },
  background: { position: 'absolute', end: -30, opacity: 0.3 },
  button: { minWidth: 177 },
});

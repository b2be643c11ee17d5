/*
 * Shows a picture, a value and a caption below each other in a card. One picture is chosen from
 * three sources, and callers can adjust the parts through style props.
 */
import type { ReactElement } from 'react';
import { Image, StyleSheet, View, type ImageStyle, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { sizes } from '@/_shared/design-system/model/legacyTheme';
import { IconSvgChar } from '@/_shared/kuv-ui/components/visuals/IconSvgChar';

interface StatisticsCardProps {
  /**
   * The number 0 is shown, since only undefined falls back to the empty text.
   */
  value?: string | number;
  description?: string;
  /** The URL of the picture above the value. Without it the drawing is shown, else the named icon. */
  image?: string;
  drawing?: ReactElement;
  /**
   * Derived from the props of `IconSvgChar`, so the names allowed here follow that component.
   */
  iconName?: Parameters<typeof IconSvgChar>[0]['iconName'];
  iconColor?: string;
  /**
   * Affects only `image`, not a drawing or an icon.
   */
  imageStyle?: StyleProp<ImageStyle>;
  /**
   * Stands after the card's own style in the array, so where both set a property this one wins.
   */
  customTouchableStyle?: StyleProp<ViewStyle>;
  customContainerStyle?: StyleProp<ViewStyle>;
  customTextValue?: StyleProp<TextStyle>;
  customTextDescription?: StyleProp<TextStyle>;
}

/** One figure with its caption. It fills the room that it's given. */
export function StatisticsCard({
  value = '',
  description = '',
  image,
  drawing,
  iconName,
  iconColor,
  ...own
}: StatisticsCardProps) {
  // An empty `image` counts as none. `iconColor` reaches only the named icon, so a drawing has to
  // bring its own colours.
  return (
    <View accessible style={[styles.card, own.customTouchableStyle]}>
      <View style={[styles.content, own.customContainerStyle]}>
        {image ? (
          <Image source={{ uri: image }} style={[styles.image, own.imageStyle]} />
        ) : (
          (drawing ?? <IconSvgChar iconName={iconName} width={46} color={iconColor} />)
        )}
        <Typography variant="title_sm" style={own.customTextValue}>
          {value}
        </Typography>
        <Typography variant="body_sm_regular" textAlign="center" style={own.customTextDescription}>
          {description}
        </Typography>
      </View>
    </View>
  );
}

/**
 * Through `flex: 1`, cards next to each other in a row divide its width equally.
 */
const styles = StyleSheet.create({
  card: { flex: 1, borderRadius: 12, backgroundColor: colors.iceT },
  content: { alignItems: 'center', gap: 2, padding: 12 },
  image: { width: sizes.giant, height: sizes.giant },
});

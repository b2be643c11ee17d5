/*
 * Draws a rounded card, with its children either directly inside or in an inner layer as wide as
 * the content area. That layer can be pressed if there is an `onPress` and is a plain view
 * otherwise, with the same style and test ID in both cases.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { shadows } from '@/_shared/design-system/model/legacyTheme';

interface CardProps {
  onPress?: () => void;
  /**
   * Leaves out the inner layer, and with it `onPress` and `accessibilityLabel`.
   */
  viewOnly?: boolean;
  removePadding?: boolean;
  noShadow?: boolean;
  /**
   * Applied last, so it wins over the card's colour, padding and shadow.
   */
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  children?: ReactNode;
}

/** A blue card. Callers lay their colour over it. */
export function Card(props: CardProps) {
  const { onPress, viewOnly = false, removePadding, noShadow, style, accessibilityLabel, children } = props;
  // Built even for `viewOnly`, but then not rendered.
  const touchable = onPress ? (
    <CustomPressable
      accessibilityLabel={accessibilityLabel}
      testID="card-touchable"
      onPress={onPress}
      style={styles.touchable}
      pressableStyle={styles.pressed}
    >
      {children}
    </CustomPressable>
  ) : (
    <View testID="card-touchable" style={styles.touchable}>
      {children}
    </View>
  );
  return (
    <View testID="card" style={[styles.card, !removePadding && styles.padded, !noShadow && shadows.large, style]}>
      {viewOnly ? children : touchable}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 10, backgroundColor: colors.veniceBlu },
  padded: { paddingHorizontal: 16 },
  touchable: { width: '100%' },
  pressed: { borderRadius: 10, backgroundColor: colors.lightGrayAlpha2 },
});

/*
 * Draws one row of a wheel and animates it from the shared scroll offset, without a React render
 * for each scroll event. Each row is placed by its index, so a wheel can render just a part of its
 * list.
 */
import { memo } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { families } from '@/_shared/design-system/model/legacyTheme';

/**
 * Font sizes: `chosen` applies in the middle, `other` from one row away. `other` must not be 0, as
 * the growth is divided by it.
 */
export interface WheelTextSizes {
  /** The index of the item in the middle. */
  chosen: number;
  other: number;
}

interface WheelRowProps {
  label: string;
  index: number;
  /** How far the wheel has been scrolled. */
  offset: SharedValue<number>;
  height: number;
  sizes: WheelTextSizes;
}

/** An item of a wheel. Its size and colour change as it approaches the middle. */
export const WheelRow = memo(function WheelRow({ label, index, offset, height, sizes }: WheelRowProps) {
  const growth = sizes.chosen / sizes.other;
  // The text is laid out at the chosen size and scaled down from there. With sizes 48 and 28 the
  // scale is 1 in the middle, about 0.79 half a row away (38) and 0.58 from a full row on (28).
  const scale = useAnimatedStyle(() => {
    const nearness = Math.max(0, 1 - Math.abs(offset.get() / height - index));
    return { transform: [{ scale: (1 + nearness * (growth - 1)) / growth }] };
  });
  // The two opacities add up to 1, so the bold text fades in over the regular one as that fades
  // out.
  const chosen = useAnimatedStyle(() => ({ opacity: Math.max(0, 1 - Math.abs(offset.get() / height - index)) }));
  const other = useAnimatedStyle(() => ({ opacity: Math.min(1, Math.abs(offset.get() / height - index)) }));

  const text: TextStyle = { fontSize: sizes.chosen, lineHeight: Math.round(sizes.chosen * 1.3) };
  return (
    <Animated.View style={[styles.row, { top: index * height, height }, scale]}>
      <Animated.Text allowFontScaling={false} numberOfLines={1} style={[styles.other, text, other]}>
        {label}
      </Animated.Text>
      <Animated.Text allowFontScaling={false} numberOfLines={1} style={[styles.chosen, text, chosen]}>
        {label}
      </Animated.Text>
    </Animated.View>
  );
});

/**
 * Rows take no touches, so the wheel can read a tap's position relative to its whole list.
 */
const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    right: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  other: { fontFamily: families.regular, color: colors.doveGrey },
  chosen: { position: 'absolute', fontFamily: families.bold, color: colors.veniceBlu },
});

/*
 * Draws one star of a rating, empty, half or full, and makes it a button if there is something to
 * call. The same component thus serves for display and for input.
 */
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { Glyph } from '@/_shared/kuv-ui/components/visuals/Glyph';
import { translate } from '@/app/core/translate';
import { HalfStar } from '@/generated/icons/wine';

export interface StarProps {
  /** The star's number, from 1. */
  n: number;
  filled?: boolean;
  /**
   * Wins over `filled`: with both set, the half star is drawn.
   */
  half?: boolean;
  size?: number;
  color?: string;
  /** Without it the star can't be pressed. */
  onPress?: (n: number) => void;
}

/** The size of the icon relative to its box. */
const GLYPH_SHARE = 0.65;

export function Star({ n, filled = false, half = false, size = 40, color = colors.veniceBlu, onPress }: StarProps) {
  // The half star is a drawing, not a glyph, so it gets a box as large as the others' font size:
  // at 40 the icon is 40 * 0.65 = 26 wide, centred.
  const drawing = half ? (
    <View style={[styles.box, { width: size, height: size }]}>
      <HalfStar width={size * GLYPH_SHARE} height={size * GLYPH_SHARE} color={color} />
    </View>
  ) : (
    <Glyph name={filled ? 'star-filled' : 'star-outline'} style={{ fontSize: size, color }} />
  );
  // Without a handler there is no button, and so no label either; the parent has to describe the
  // rating.
  if (!onPress) return drawing;
  return (
    <CustomPressable
      accessibilityLabel={translate('WC.RATING.STARS', { count: n })}
      accessibilityState={{ selected: filled || half }}
      onPress={() => onPress(n)}
      testID={`star-${n}`}
    >
      {drawing}
    </CustomPressable>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });

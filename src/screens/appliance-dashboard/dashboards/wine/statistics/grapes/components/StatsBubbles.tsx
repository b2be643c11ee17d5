/*
 * Draws the given grapes as pressable circles with name and number. Sizes depend on the available
 * width, so the first render draws an empty container, onLayout stores its width, and the next
 * render passes it with each count and the total to getSizeByValue. The total covers just the
 * grapes passed in, not the whole cellar.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { families } from '@/_shared/design-system/model/legacyTheme';
import { translate } from '@/app/core/translate';
import type { GrapeEntry } from '../../../model/statistics/cellarFigures';
import { getSizeByValue } from '../model/getSizeByValue';

/** With this size three of the smallest bubbles fit into a row, and their texts are readable. */
const BASE = 1.45;
/** The maximum width of a capital letter relative to its height. */
const LETTER = 0.74;

interface StatsBubblesProps {
  grapes: readonly GrapeEntry[];
  onPress: (grape: string) => void;
}

/** A circle for each grape, whose size depends on the number of bottles. */
export function StatsBubbles({ grapes, onPress }: StatsBubblesProps) {
  // 0 means not measured yet. Measured widths are capped at 420, so the bubbles don't keep growing
  // with wider windows.
  const [width, setWidth] = useState(0);
  const total = grapes.reduce((sum, { bottles }) => sum + bottles, 0);
  return (
    <View style={styles.bubbles} onLayout={({ nativeEvent }) => setWidth(Math.min(nativeEvent.layout.width, 420))}>
      {width > 0 &&
        grapes.map(({ grape, bottles }) => {
          // The width is enlarged before sizing: 360 becomes 522, and the cap of 420 gives 609 at
          // most.
          const { size, borderRadiusSize, titleSize, valueSize } = getSizeByValue(bottles, width * BASE, total);
          const name = translate(grape);
          // The longest word limits the title, since it has no space at which it could wrap. In a
          // bubble of 100 the padding of 7 on both sides leaves 86, so a word of 10 letters allows
          // 86 / 7.4, about 11.6, and a larger titleSize is cut to that.
          const longest = Math.max(...name.split(/\s/).map(({ length }) => length));
          return (
            <CustomPressable
              key={grape}
              accessibilityLabel={`${name}: ${translate('WC.GENERAL.BOTTLES', { count: bottles })}`}
              onPress={() => onPress(grape)}
              style={[
                styles.bubble,
                { width: size, height: size, borderRadius: borderRadiusSize, paddingHorizontal: size * 0.07 },
              ]}
              testID={`grape-${grape}`}
            >
              <Text
                numberOfLines={2}
                allowFontScaling={false}
                style={[styles.title, { fontSize: Math.min(titleSize, (size * 0.86) / (longest * LETTER)) }]}
              >
                {name}
              </Text>
              <Text allowFontScaling={false} style={[styles.value, { fontSize: valueSize }]}>
                {bottles}
              </Text>
            </CustomPressable>
          );
        })}
    </View>
  );
}

const styles = StyleSheet.create({
  bubbles: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 8 },
  bubble: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.solidWhite },
  title: { fontFamily: families.regular, textTransform: 'uppercase', textAlign: 'center', color: colors.veniceBlu },
  value: { fontFamily: families.bold, color: colors.veniceBlu },
});

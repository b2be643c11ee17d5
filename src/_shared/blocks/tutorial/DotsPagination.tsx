/*
 * Draws a centred row with one small view for each step and marks the selected one by width and
 * fill. For assistive technology the row is a single image whose label counts from 1, so index 1
 * of 2 becomes step 2 of 2.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';

interface DotsPaginationProps {
  sliderCount: number;
  selectedSliderIndex: number;
  styleSelected?: StyleProp<ViewStyle>;
  notSelectedStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/** A ring for each step, and a bar for the present one. */
export function DotsPagination(props: DotsPaginationProps) {
  const { sliderCount, selectedSliderIndex, styleSelected, notSelectedStyle, style } = props;
  // The styles from the caller come last in each list, so they win over the ones defined here.
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={translate('TUTORIAL.STEP_OF', { step: selectedSliderIndex + 1, steps: sliderCount })}
      style={[styles.row, style]}
    >
      {Array.from({ length: sliderCount }, (_, step) => (
        <View
          key={step}
          style={[styles.dot, step === selectedSliderIndex ? [styles.selected, styleSelected] : notSelectedStyle]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4, borderWidth: 1, borderColor: colors.veniceBlu },
  selected: { width: 20, backgroundColor: colors.veniceBlu },
});

/*
 * Draws a progress bar in one of two ways. "LOADING" hands over to the ProgressBar of the design
 * system and ignores the percentage and the colours. Otherwise a filled View lies in a grey track,
 * and the same limited share sets its width and the value for screen readers.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ProgressBar } from '@/_shared/design-system/components/progress/ProgressBar';
import { ProgressBarState } from '@/_shared/design-system/model/ProgressBarState';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { gradientFill } from '../charts/gradientFill';
import type { EnumProgressBarVariant } from './model/EnumProgressBarVariant';

interface SimpleProgressiveBarProps {
  /** "LOADING" moves without end. */
  variant?: EnumProgressBarVariant;
  /** From 0 to 100. */
  percentageOfCompletion?: number;
  colorBar?: string;
  gradientColors?: readonly string[];
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

/** A short thin bar that says how far something has come. */
export function SimpleProgressiveBar(props: SimpleProgressiveBarProps) {
  const { variant = 'COLORED', percentageOfCompletion = 0, colorBar = colors.malibu, gradientColors, style } = props;
  const { accessibilityLabel = translate('DS.ACCESSIBILITY.PROGRESS') } = props;
  if (variant === 'LOADING') {
    return (
      <View style={[styles.container, style]}>
        <ProgressBar state={ProgressBarState.IN_PROGRESS_INDETERMINATE} accessibilityLabel={accessibilityLabel} />
      </View>
    );
  }
  // `|| 0` catches NaN, which would pass through `Math.min` and `Math.max`. The limits turn 130
  // into 100 and -5 into 0. The width keeps fractions, while the spoken value is rounded: 33.4
  // fills 33.4% and is announced as 33.
  const share = Math.max(0, Math.min(percentageOfCompletion || 0, 100));
  return (
    <View
      role="progressbar"
      accessibilityLabel={accessibilityLabel}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(share)}
      style={[styles.container, style]}
    >
      <View style={[styles.bar, { width: `${share}%`, backgroundColor: colorBar }, gradientFill(gradientColors, 90)]} />
    </View>
  );
}

/**
 * The track has no height of its own: it takes the 6 of the bar inside it.
 */
const styles = StyleSheet.create({
  container: {
    justifyContent: 'center',
    width: '100%',
    maxWidth: 188,
    overflow: 'hidden',
    borderRadius: 20,
    backgroundColor: colors.alto,
  },
  bar: { height: 6, borderRadius: 20 },
});

/*
 * Draws one segment per step: full for those behind, half for the current one and empty for those
 * ahead. To assistive technology the whole row is a single progress bar that counts from 1, so
 * index 2 of 5 steps reads as 3 of 5.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';

interface CurrentStepIndicatorProps {
  stepsNumber: number;
  /** From 0. */
  currentStepIndex: number;
  /** The segment of this step stays empty after it has been skipped. */
  skippedStepIndex?: number;
  viewStyle?: StyleProp<ViewStyle>;
}

/** Shows the progress of a flow. The current step counts as half done. */
export function CurrentStepIndicator(props: CurrentStepIndicatorProps) {
  const { stepsNumber, currentStepIndex, skippedStepIndex, viewStyle } = props;
  // A fraction is cut off, and NaN or a negative number gives no segments instead of an error.
  const steps = Array.from({ length: Math.max(0, Math.trunc(stepsNumber) || 0) }, (_, step) => step);
  // Marks the segment that gets no right margin, so the row ends flush.
  const last = steps.length - 1;
  return (
    <View
      accessible
      role="progressbar"
      accessibilityLabel={translate('DS.ACCESSIBILITY.PROGRESS')}
      aria-valuemin={0}
      aria-valuemax={steps.length}
      aria-valuenow={Math.max(0, Math.min(currentStepIndex + 1, steps.length))}
      style={[styles.container, viewStyle]}
    >
      {steps.map((step) => {
        // Skipping shows only once the step lies behind: with index 2 and step 1 skipped, the
        // widths are 100, 0 and 50 percent.
        const isDone = step < currentStepIndex && step !== skippedStepIndex;
        // An index equal to the number of steps leaves no current one, so all segments are full
        // except a skipped one.
        const done = isDone ? '100%' : step === currentStepIndex ? '50%' : '0%';
        return (
          <View key={step} style={[styles.step, step === last && styles.noRightMargin]}>
            <View style={[styles.leftBarProgress, { width: done }]} />
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flexDirection: 'row', justifyContent: 'space-between' },
  step: {
    flexGrow: 1,
    height: 6,
    marginRight: 8,
    overflow: 'hidden',
    borderRadius: 4,
    backgroundColor: colors.disabled,
  },
  noRightMargin: { marginRight: 0 },
  leftBarProgress: {
    zIndex: 1,
    alignSelf: 'flex-start',
    height: '100%',
    borderRadius: 4,
    backgroundColor: colors.veniceBlu,
  },
});

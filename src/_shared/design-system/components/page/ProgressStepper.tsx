import { translate } from '@/app/core/translate';
import { stepProgress } from '../../model/stepProgress';
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { ProgressStepperBlock } from './ProgressStepperBlock';

export interface ProgressStepperProps {
  /** One bar, or one segment per step. */
  variant: 'continuous' | 'discrete';
  steps?: number;
  /** Starting with 0. */
  currentStep?: number;
  /** From 0 to 100: the progress of the whole bar, or within the current step. */
  currentProgress?: number;
  /** Without it the current step is shown as completed. */
  showInternalProgress?: boolean;
  accessibilityLabel?: string;
}

/** Shows how far a flow has come. */
export function ProgressStepper({
  variant,
  steps,
  currentStep,
  currentProgress,
  showInternalProgress = true,
  accessibilityLabel = translate('DS.ACCESSIBILITY.PROGRESS'),
}: ProgressStepperProps) {
  const { progressStepper } = useDesignSystem().componentTkn;

  if (variant === 'continuous') {
    if (currentStep || steps) {
      throw new Error('With the continuous variant you cannot put the currentStep and step properties');
    }
    return (
      <Box
        accessibilityRole="progressbar"
        accessibilityLabel={accessibilityLabel}
        accessibilityValue={{ now: currentProgress ?? 0, min: 0, max: 100 }}
      >
        <ProgressStepperBlock progress={currentProgress ?? 0} />
      </Box>
    );
  }

  if (currentStep === undefined || steps === undefined) {
    throw new Error('With the discrete variant the currentStep and step properties are mandatory');
  }
  // A step without a known progress counts as completed.
  const segments = stepProgress({ steps, currentStep, currentProgress: currentProgress ?? 100, showInternalProgress });
  return (
    <Box
      width="100%"
      flexDirection="row"
      gap={progressStepper.kuv_comp_progressStepper_gap}
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={accessibilityLabel}
      accessibilityValue={{ now: currentStep, min: 0, max: steps }}
    >
      {segments.map((progress, step) => (
        // oxlint-disable-next-line react/no-array-index-key -- the segments are their places
        <Box key={step} flex={1}>
          <ProgressStepperBlock progress={progress} />
        </Box>
      ))}
    </Box>
  );
}

ProgressStepper.displayName = 'ProgressStepper';

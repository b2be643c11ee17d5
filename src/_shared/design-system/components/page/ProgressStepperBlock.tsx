/*
 * Draws a track with a fill on top, whose width is the progress as a percentage of the track.
 * Values outside the range are clamped, so 130 fills the whole bar and -5 leaves it empty, and the
 * track cuts off what would stick out of its rounded corners.
 */
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';

/** A bar that is filled to a progress from 0 to 100. */
export function ProgressStepperBlock({ progress }: { progress: number }) {
  const { progressStepper } = useDesignSystem().componentTkn;
  const height = progressStepper.kuv_comp_progressStepper_height;
  return (
    <Box
      width="100%"
      height={height}
      overflow="hidden"
      backgroundColor={progressStepper.kuv_comp_progressStepper_inactive}
      borderRadius={progressStepper.kuv_comp_progressStepper_cornerRadius}
    >
      <Box
        width={`${Math.max(0, Math.min(progress, 100))}%`}
        height={height}
        backgroundColor={progressStepper.kuv_comp_progressStepper_active}
        borderRadius={3}
      />
    </Box>
  );
}

ProgressStepperBlock.displayName = 'ProgressStepperBlock';

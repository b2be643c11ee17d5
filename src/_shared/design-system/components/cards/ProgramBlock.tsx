/*
 * Shows one program setting as an icon with a label over its value. It draws no frame of its own
 * and so fits into the grid of DashboardProgramCard, whose skeleton reuses it with isLoading set.
 */
import type { AnyIcon } from '../../model/AnyIcon';
import type { IconStateVariant } from '../../model/iconStyles';
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconState } from '../icon/IconState';
import { Typography } from '../Typography';
import { ProgramBlockSkeleton } from './ProgramBlockSkeleton';

export interface ProgramBlockProps {
  /** The look of the icon. */
  state: IconStateVariant;
  icon: AnyIcon;
  label: string;
  value: string;
  /**
   * Swaps the content for a placeholder; icon, label and value are then ignored.
   */
  isLoading?: boolean;
  accessibilityLabel?: string;
  /** The maximum length of the label. */
  maxLength?: number;
}

/** One setting or result of a program, such as its spin speed. */
export function ProgramBlock(props: ProgramBlockProps) {
  const { state, icon, label, value, isLoading = false, accessibilityLabel, maxLength } = props;
  const { spacing } = useDesignSystem().semanticTkn;
  if (isLoading) return <ProgramBlockSkeleton />;
  // The row is a single element for screen readers, not an icon and two texts. The image role is
  // set only along with a label of its own. Note that maxLength limits the label, while the value
  // is shown in full.
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap={spacing.kuv_sem_spacing_lg}
      accessible
      accessibilityRole={accessibilityLabel ? 'image' : undefined}
      accessibilityLabel={accessibilityLabel}
    >
      <IconState name={icon} variant={state} />
      <Box flexShrink={1}>
        <Typography variant="body_sm_bold" maxLength={maxLength}>
          {label}
        </Typography>
        <Typography variant="body_sm_regular">{value}</Typography>
      </Box>
    </Box>
  );
}

/*
 * Draws a square block beside three lines of different lengths while a counter loads. The sizes of
 * the shapes are fixed numbers, whereas the padding, gap and corners come from the tokens.
 */
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { SkeletonBlock } from '../layout/SkeletonBlock';
import { SkeletonLine } from '../layout/SkeletonLine';
import { SkeletonRow } from '../layout/SkeletonRow';

interface MaintenanceCounterSkeletonProps {
  accessible?: boolean;
  accessibilityLabel?: string;
}

/** The loading placeholder of a maintenance counter. */
export function MaintenanceCounterSkeleton(props: MaintenanceCounterSkeletonProps) {
  const { borders, spacing } = useDesignSystem().semanticTkn;
  // The props come first in the row, so the padding, gap and radius set after them win over equal
  // names.
  return (
    <SkeletonRow
      {...props}
      padding={spacing.kuv_sem_spacing_lg}
      gap={spacing.kuv_sem_spacing_lg}
      borderRadius={borders.kuv_sem_border_radius_md}
    >
      <SkeletonBlock width={44} height={44} borderRadius={8} />
      <Box>
        <SkeletonLine width={129} height={16} />
        <SkeletonLine width={73} height={24} />
        <SkeletonLine width={191} height={20} />
      </Box>
    </SkeletonRow>
  );
}

// Shown by React's developer tools in place of the function name.
MaintenanceCounterSkeleton.displayName = 'Skeleton';

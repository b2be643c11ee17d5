import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { Grid } from '../layout/Grid';
import { SkeletonBlock } from '../layout/SkeletonBlock';
import { SkeletonFrame } from '../layout/SkeletonFrame';
import { SkeletonLine } from '../layout/SkeletonLine';

interface MaintenanceCounterSkeletonProps {
  accessible?: boolean;
  accessibilityLabel?: string;
}

/** The outlines of a maintenance counter while it loads. */
export function MaintenanceCounterSkeleton(props: MaintenanceCounterSkeletonProps) {
  const { borders, spacing } = useDesignSystem().semanticTkn;
  return (
    <Box padding={spacing.kuv_sem_spacing_sm}>
      <Grid.Row>
        <Grid.Col>
          <SkeletonFrame
            {...props}
            padding={spacing.kuv_sem_spacing_lg}
            borderRadius={borders.kuv_sem_border_radius_md}
          >
            <Box flexDirection="row" gap={spacing.kuv_sem_spacing_lg}>
              <SkeletonBlock width={44} height={44} borderRadius={8} />
              <Box>
                <SkeletonLine width={129} height={16} />
                <SkeletonLine width={73} height={24} />
                <SkeletonLine width={191} height={20} />
              </Box>
            </Box>
          </SkeletonFrame>
        </Grid.Col>
      </Grid.Row>
    </Box>
  );
}

MaintenanceCounterSkeleton.displayName = 'Skeleton';

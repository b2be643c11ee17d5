import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { Grid } from '../layout/Grid';

interface MaintenanceCounterSkeletonProps {
  accessible?: boolean;
  accessibilityLabel?: string;
}

const lines = [
  { height: 16, width: 129 },
  { height: 24, width: 73 },
  { height: 20, width: 191 },
];

/** The outlines of a maintenance counter while it loads. */
export function MaintenanceCounterSkeleton({ accessible = true, accessibilityLabel }: MaintenanceCounterSkeletonProps) {
  const { spacing } = useDesignSystem().semanticTkn;
  return (
    <Box padding={spacing.kuv_sem_spacing_sm}>
      <Grid.Row>
        <Grid.Col>
          <Box
            flexDirection="row"
            gap={spacing.kuv_sem_spacing_lg}
            padding={spacing.kuv_sem_spacing_lg}
            overflow="hidden"
            borderRadiusKey="kuv_sem_border_radius_md"
            backgroundColorKey="kuv_sem_color_surface_containerLow"
            accessible={accessible}
            accessibilityRole={accessibilityLabel ? 'progressbar' : undefined}
            accessibilityLabel={accessibilityLabel}
            accessibilityState={{ busy: true }}
          >
            <Box width={44} height={44} borderRadius={8} backgroundColorKey="kuv_sem_color_onSurface_muted" />
            <Box>
              {lines.map((line) => (
                <Box
                  key={line.height}
                  {...line}
                  marginTop={4}
                  borderRadius={12}
                  backgroundColorKey="kuv_sem_color_onSurface_muted"
                />
              ))}
            </Box>
          </Box>
        </Grid.Col>
      </Grid.Row>
    </Box>
  );
}

MaintenanceCounterSkeleton.displayName = 'Skeleton';

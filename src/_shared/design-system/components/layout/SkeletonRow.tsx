/*
 * Draws a placeholder row in a one-column grid: a frame holds either the given children or a usual
 * row of one square block and two lines. Props other than `gap` and `children` go to the frame,
 * where they can override the radius chosen here.
 */
import { Box, type BoxProps } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { Grid } from './Grid';
import { SkeletonBlock } from './SkeletonBlock';
import { SkeletonFrame } from './SkeletonFrame';
import { SkeletonLine } from './SkeletonLine';

/**
 * Built once for the module, as it depends on neither props nor theme.
 */
const usualRow = (
  <Box flex={1} flexDirection="row" gap={12} padding={16}>
    <SkeletonBlock width={40} height={40} borderRadius={12} />
    <Box flex={1}>
      <SkeletonLine width="50%" height={14} />
      <SkeletonLine width="80%" height={14} />
    </Box>
  </Box>
);

/** The loading placeholder of a full-width row: a picture with texts beside it. */
export function SkeletonRow({ gap, children, ...frame }: BoxProps) {
  const { spacing } = useDesignSystem().semanticTkn;
  return (
    <Box padding={spacing.kuv_sem_spacing_sm}>
      <Grid.Row>
        <Grid.Col>
          <SkeletonFrame borderRadius={children ? undefined : 8} {...frame}>
            <Box flexDirection="row" gap={gap}>
              {children ?? usualRow}
            </Box>
          </SkeletonFrame>
        </Grid.Col>
      </Grid.Row>
    </Box>
  );
}

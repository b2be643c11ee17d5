import { Box, type BoxProps } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { Grid } from './Grid';
import { SkeletonFrame } from './SkeletonFrame';

/** The outlines of a row as wide as the page: its picture and, beside it, its texts. */
export function SkeletonRow({ gap, children, ...frame }: BoxProps) {
  const { spacing } = useDesignSystem().semanticTkn;
  return (
    <Box padding={spacing.kuv_sem_spacing_sm}>
      <Grid.Row>
        <Grid.Col>
          <SkeletonFrame {...frame}>
            <Box flexDirection="row" gap={gap}>
              {children}
            </Box>
          </SkeletonFrame>
        </Grid.Col>
      </Grid.Row>
    </Box>
  );
}

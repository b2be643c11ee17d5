/*
 * Draws the placeholder of a ProgramBlock: a square for the icon and two short lines for label and
 * value.
 */
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { SkeletonBlock } from '../layout/SkeletonBlock';
import { SkeletonLine } from '../layout/SkeletonLine';

export function ProgramBlockSkeleton() {
  const { borders, sizes, spacing } = useDesignSystem().semanticTkn;
  const line = {
    marginTop: sizes.kuv_sem_size_4,
    height: sizes.kuv_sem_size_16,
    width: sizes.kuv_sem_size_64,
    borderRadius: sizes.kuv_sem_size_12,
  };
  // Direction, alignment and gap are those of ProgramBlock; change them together, or the row jumps
  // when loading ends.
  return (
    <Box flexDirection="row" alignItems="center" gap={spacing.kuv_sem_spacing_lg}>
      <SkeletonBlock
        width={sizes.kuv_sem_size_44}
        height={sizes.kuv_sem_size_44}
        borderRadius={borders.kuv_sem_border_radius_md}
      />
      <Box>
        <SkeletonLine {...line} />
        <SkeletonLine {...line} />
      </Box>
    </Box>
  );
}

/*
 * Holds the place of an ApplianceNameCard while its data loads. It reads the same tokens for
 * width, padding and corners, so change both together or the page jumps when the name arrives.
 */
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { SkeletonBlock } from '../layout/SkeletonBlock';
import { SkeletonFrame } from '../layout/SkeletonFrame';
import { SkeletonLine } from '../layout/SkeletonLine';

export function ApplianceNameSkeleton({ accessibilityLabel }: { accessibilityLabel?: string }) {
  const { semanticTkn, componentTkn } = useDesignSystem();
  // The 64 by 64 block matches the card's icon square, and the two lines stand for name and
  // description.
  return (
    <SkeletonFrame
      width={semanticTkn.sizes.kuv_sem_size_328}
      padding={componentTkn.programCard.kuv_comp_programCard_padding}
      borderRadius={componentTkn.programCard.kuv_comp_programCard_cornerRadius}
      accessibilityLabel={accessibilityLabel}
    >
      <SkeletonBlock width={64} height={64} borderRadius={6} />
      <Box flexGrow={1}>
        <SkeletonLine height={24} />
        <SkeletonLine height={20} />
      </Box>
    </SkeletonFrame>
  );
}

ApplianceNameSkeleton.displayName = 'Skeleton';

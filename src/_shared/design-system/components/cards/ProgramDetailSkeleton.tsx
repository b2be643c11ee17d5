/*
 * Imitates a ProgramDetailCard while its data loads, with a round picture and three text lines.
 * Padding, radius and gap come from the same programCard tokens as the card.
 */
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { SkeletonBlock } from '../layout/SkeletonBlock';
import { SkeletonFrame } from '../layout/SkeletonFrame';
import { SkeletonLine } from '../layout/SkeletonLine';

export function ProgramDetailSkeleton() {
  const { programCard, avatar } = useDesignSystem().componentTkn;
  // The small avatar's size serves as width and height, and half of it as radius gives a circle: a
  // side of 32 would get a radius of 16.
  const side = avatar.kuv_comp_avatar_sm;
  return (
    <SkeletonFrame
      padding={programCard.kuv_comp_programCard_padding}
      borderRadius={programCard.kuv_comp_programCard_cornerRadius}
    >
      <Box flexDirection="row" gap={programCard.kuv_comp_programCard_gap}>
        <SkeletonBlock width={side} height={side} borderRadius={side / 2} />
        <Box flex={1}>
          <SkeletonLine height={16} width="50%" />
          <SkeletonLine height={12} />
          <SkeletonLine height={12} width="70%" />
        </Box>
      </Box>
    </SkeletonFrame>
  );
}

ProgramDetailSkeleton.displayName = 'Skeleton';

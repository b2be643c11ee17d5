/*
 * Draws three placeholder blocks, each 190 high, with gaps of 12 between them.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';

export const CardsSkeleton = () => (
  <Box gap={12}>
    {[0, 1, 2].map((place) => (
      <SkeletonBlock key={place} height={190} />
    ))}
  </Box>
);

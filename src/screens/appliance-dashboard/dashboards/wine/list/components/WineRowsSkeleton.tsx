import { Box } from '@/_shared/design-system/components/Box';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';

/** Where the wines will be. */
export const WineRowsSkeleton = () => (
  <Box gap={8}>
    {[1, 2, 3].map((row) => (
      <SkeletonBlock key={row} height={144} borderRadius={16} />
    ))}
  </Box>
);

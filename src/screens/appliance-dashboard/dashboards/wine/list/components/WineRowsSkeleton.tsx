import { Box } from '@/_shared/design-system/components/Box';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';

/** The loading skeleton of the list. */
export const WineRowsSkeleton = () => (
  <Box gap={8}>
    {[1, 2, 3].map((row) => (
      <SkeletonBlock key={row} height={144} borderRadius={16} />
    ))}
  </Box>
);

import { Box } from '@/_shared/design-system/components/Box';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';

/** The loading skeleton: search field, places and first items. */
export const InventorySkeleton = () => (
  <Box gap={12}>
    <SkeletonBlock height={56} borderRadius={28} />
    <SkeletonBlock height={34} width="70%" borderRadius={8} />
    {[1, 2, 3, 4, 5].map((row) => (
      <SkeletonBlock key={row} height={64} borderRadius={12} />
    ))}
  </Box>
);

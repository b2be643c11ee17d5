import { Box } from '@/_shared/design-system/components/Box';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';

/** The loading skeleton: search field and first rows. */
export const ListSkeleton = () => (
  <Box gap={12}>
    <SkeletonBlock height={56} borderRadius={28} />
    {[1, 2, 3].map((row) => (
      <SkeletonBlock key={row} height={72} borderRadius={16} />
    ))}
  </Box>
);

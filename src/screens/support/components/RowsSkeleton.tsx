/*
 * Three placeholder rows with a small gap, in the place of real ones.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { SkeletonRow } from '@/_shared/design-system/components/layout/SkeletonRow';

export const RowsSkeleton = () => (
  <Box gap={8}>
    <SkeletonRow />
    <SkeletonRow />
    <SkeletonRow />
  </Box>
);

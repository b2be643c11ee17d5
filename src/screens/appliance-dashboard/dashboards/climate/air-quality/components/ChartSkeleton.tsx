/*
 * Placeholder block, 300 high, across the full available width.
 */
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';

export const ChartSkeleton = () => (
  <SkeletonBlock width="100%" height={300} borderRadiusKey="kuv_sem_border_radius_lg" />
);

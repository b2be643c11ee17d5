import type { BoxProps } from '@/_shared/design-system/components/Box';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';
import { colors } from '@/_shared/design-system/model/legacyColors';

/** Where a picture will be. */
export const emptyCycle = (color: string = colors.wildSand) => (
  <SkeletonBlock width={40} height={40} borderRadius={100} backgroundColorKey={undefined} backgroundColor={color} />
);

/** Where a line of text will be. */
export const renderSkeleton = (layout: BoxProps) => (
  <SkeletonBlock
    height={14}
    borderRadius={6.5}
    backgroundColorKey={undefined}
    backgroundColor={colors.alto}
    {...layout}
  />
);

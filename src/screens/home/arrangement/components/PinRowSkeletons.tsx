/*
 * Draws four grey rows as placeholders, each with a square, two bars and a narrow block. It has
 * neither props nor state; the bars' column takes the free width, which pushes the last block to
 * the row's end.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';
import { SkeletonFrame } from '@/_shared/design-system/components/layout/SkeletonFrame';

export const PinRowSkeletons = () => (
  <Box gap={8}>
    {[0, 1, 2, 3].map((number) => (
      <SkeletonFrame key={`skeleton_${number}`} borderRadiusKey="kuv_sem_border_radius_lg">
        <Box flexDirection="row" alignItems="center" gap={16} padding={16}>
          <SkeletonBlock width={22} height={22} />
          <Box flex={1} gap={10}>
            <SkeletonBlock width={75} height={13} borderRadius={7} />
            <SkeletonBlock width={150} height={13} borderRadius={7} />
          </Box>
          <SkeletonBlock width={14} height={18} />
        </Box>
      </SkeletonFrame>
    ))}
  </Box>
);

/*
 * Skeleton of a section's title row, used by HeaderHub and WidgetPlaceholders. Its minimum height
 * of 44 equals HeaderHub's, so the row keeps its height when the title replaces it.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';
import { SkeletonFrame } from '@/_shared/design-system/components/layout/SkeletonFrame';

/**
 * Half the side as radius, 15 of 30, makes the block round.
 */
const circle = { width: 30, height: 30, borderRadius: 15 };

export const HeaderPlaceholder = ({ showButtonLeft }: { showButtonLeft: boolean }) => (
  <SkeletonFrame backgroundColorKey="kuv_sem_color_surface_low">
    <Box flexDirection="row" alignItems="center" minHeight={44}>
      <Box flex={1}>
        <SkeletonBlock width={170} height={24} borderRadius={12} />
      </Box>
      {showButtonLeft && <SkeletonBlock {...circle} style={{ marginHorizontal: 20 }} />}
      <SkeletonBlock {...circle} />
    </Box>
  </SkeletonFrame>
);

/*
 * Draws five grey rows with a round picture, two lines of text and a round button, which NoCards
 * shows until the list is loaded or its request has failed.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';
import { SkeletonFrame } from '@/_shared/design-system/components/layout/SkeletonFrame';

/**
 * One entry for each row. The height of 80 below equals the minimum height in ApplianceCard.
 */
const rows = [0, 1, 2, 3, 4];

/** The cards' shapes while the first list is on its way. */
export const CardSkeletons = () => (
  <Box gap={8}>
    {rows.map((row) => (
      <SkeletonFrame key={row} borderRadiusKey="kuv_sem_border_radius_lg">
        <Box flexDirection="row" alignItems="center" gap={12} height={80} paddingHorizontal={16}>
          <SkeletonBlock width={48} height={48} borderRadius={24} />
          <Box flex={1} gap={10}>
            <SkeletonBlock width={160} height={13} borderRadius={7} />
            <SkeletonBlock width={90} height={13} borderRadius={7} />
          </Box>
          <SkeletonBlock width={24} height={24} borderRadius={12} />
        </Box>
      </SkeletonFrame>
    ))}
  </Box>
);

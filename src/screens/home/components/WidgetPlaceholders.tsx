/*
 * Skeleton of the widget section: a heading row and two tiles of equal width, each with a round
 * icon and a short label.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';
import { SkeletonFrame } from '@/_shared/design-system/components/layout/SkeletonFrame';
import { HeaderPlaceholder } from './HeaderPlaceholder';

/**
 * Exported so that other code can use the same height. The tile's content needs 44 + 12 + 13 = 69
 * and is centred in it.
 */
export const WIDGET_HEIGHT = 108;

/** Reserves space for the widgets, so that the content below doesn't move when they are loaded. */
export const WidgetPlaceholders = () => (
  <Box gap={4}>
    <HeaderPlaceholder showButtonLeft={false} />
    <Box flexDirection="row" gap={8}>
      {['1a', '2a'].map((id) => (
        <SkeletonFrame key={id} flex={1} borderRadiusKey="kuv_sem_border_radius_lg">
          <Box height={WIDGET_HEIGHT} alignItems="center" justifyContent="center" gap={12}>
            <SkeletonBlock width={44} height={44} borderRadius={22} />
            <SkeletonBlock width={64} height={13} borderRadius={7} />
          </Box>
        </SkeletonFrame>
      ))}
    </Box>
  </Box>
);

import { translate } from '@/app/core/translate';
import { Box, type BoxProps } from '../Box';
import { Pulse } from './Pulse';

/** A card whose content is loading. Screen readers announce it as busy, and ignore the blocks in it. */
export const SkeletonFrame = ({ accessible = true, accessibilityLabel, children, ...frame }: BoxProps) => (
  <Box
    maxWidth="100%"
    overflow="hidden"
    backgroundColorKey="kuv_sem_color_surface_containerLow"
    {...frame}
    accessible={accessible}
    accessibilityRole="progressbar"
    accessibilityLabel={accessibilityLabel ?? translate('DS.ACCESSIBILITY.LOADING')}
    accessibilityState={{ busy: true }}
  >
    <Pulse>{children}</Pulse>
  </Box>
);

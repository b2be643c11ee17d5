/*
 * Stacks its children with even gaps on a padded, rounded surface in a low container colour.
 */
import type { ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';

export const Panel = ({ children }: { children: ReactNode }) => (
  <Box
    gap={12}
    padding={16}
    borderRadiusKey="kuv_sem_border_radius_lg"
    backgroundColorKey="kuv_sem_color_surface_containerLow"
  >
    {children}
  </Box>
);

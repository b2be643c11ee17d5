import type { ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';

/** The buttons at the foot of a card. */
export const CardActions = ({ children }: { children: ReactNode }) => (
  <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap={8}>
    {children}
  </Box>
);

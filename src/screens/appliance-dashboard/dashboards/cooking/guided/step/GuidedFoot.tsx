import type { PropsWithChildren } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { FadingFoot } from '@/programs/detail/components/FadingFoot';

/** The bottom buttons of a page. */
export const GuidedFoot = ({ children }: PropsWithChildren) => (
  <FadingFoot>
    <Box flexDirection="row" alignItems="center" gap={12}>
      {children}
    </Box>
  </FadingFoot>
);

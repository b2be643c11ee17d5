import type { PropsWithChildren } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { FadingFoot } from '@/programs/detail/components/FadingFoot';

/** The bottom buttons of a page, below what to see to before the start. */
export const GuidedFoot = ({ caution, children }: PropsWithChildren<{ caution?: string }>) => (
  <FadingFoot>
    {!!caution && (
      <Box paddingBottom={12}>
        <Typography variant="body_md_bold" textAlign="center">
          {caution}
        </Typography>
      </Box>
    )}
    <Box flexDirection="row" alignItems="center" gap={12}>
      {children}
    </Box>
  </FadingFoot>
);

import type { ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';

/** A caption with a logo beside it. */
export const ServiceLabel = ({ label, icon }: { label: string; icon?: ReactNode }) => (
  <Box flexDirection="row" alignItems="center" justifyContent="center" gap={8}>
    <Typography variant="body_sm_regular">{label}</Typography>
    {icon}
  </Box>
);

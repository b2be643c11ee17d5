import type { ReactNode } from 'react';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { Typography } from '@/_shared/design-system/components/Typography';

/** The white card under a figure. */
export const Panel = ({ title, children }: { title?: string; children: ReactNode }) => (
  <CardFrame padding={16} gap={12} borderRadiusKey="kuv_sem_border_radius_lg">
    {!!title && (
      <Typography variant="body_md_bold" headingLevel={3}>
        {title}
      </Typography>
    )}
    {children}
  </CardFrame>
);

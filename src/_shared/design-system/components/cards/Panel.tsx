import type { ReactNode } from 'react';
import { CardFrame } from './CardFrame';
import { Typography } from '../Typography';

/** A white card for figures or controls, with a title if it needs one. */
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

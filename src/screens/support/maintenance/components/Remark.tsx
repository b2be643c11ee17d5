/*
 * Draws its children in the small regular body style, with the secondary text colour taken from
 * the design system's tokens instead of a fixed value.
 */
import type { ReactNode } from 'react';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Typography } from '@/_shared/design-system/components/Typography';

/** The small grey text of a card. */
export function Remark({ children }: { children: ReactNode }) {
  const { colors } = useDesignSystem().semanticTkn;
  return (
    <Typography variant="body_sm_regular" color={colors.kuv_sem_color_onSurface_secondary}>
      {children}
    </Typography>
  );
}

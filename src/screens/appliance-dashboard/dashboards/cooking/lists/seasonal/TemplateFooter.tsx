/*
 * Lays out a footer's buttons with common padding, in the page's flow unless the sticky mode is
 * chosen.
 */
import type { ReactNode } from 'react';
import { Box, type BoxProps } from '@/_shared/design-system/components/Box';

export const FooterMode = { STICKY: 'STICKY', INLINE: 'INLINE' } as const;

interface TemplateFooterProps extends Pick<BoxProps, 'onLayout' | 'backgroundColor'> {
  footerMode?: keyof typeof FooterMode;
  children?: ReactNode;
}

/**
 * An absolute box takes no room in the layout, so the page must reserve its height, measured
 * through `onLayout`.
 */
const pinned = { position: 'absolute', bottom: 0, width: '100%', zIndex: 1 } as const;

/** A page's buttons: below its content, or pinned to the bottom. */
export const TemplateFooter = ({ footerMode, ...box }: TemplateFooterProps) => (
  <Box paddingHorizontal={16} gap={8} {...(footerMode === FooterMode.STICKY && pinned)} {...box} />
);

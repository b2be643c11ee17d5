/*
 * Lays out a card from left to right: icon, title above subtitle, text on the right, an extra
 * element and an arrow. The text column takes the free width, which pushes the rest to the right
 * edge. Props that aren't laid out here, onPress and testID, reach CardFrame through the rest
 * spread.
 */
import type { ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';

export interface RowProps {
  icon?: ReactNode;
  title?: string;
  subtitle?: string;
  rightText?: string;
  extraRight?: ReactNode;
  /**
   * The arrow doesn't depend on onPress, so a row that leads nowhere has to set this.
   */
  hideArrow?: boolean;
  onPress?: () => void;
  testID?: string;
}

export const Row = ({ icon, title, subtitle, rightText, extraRight, hideArrow = false, ...frame }: RowProps) => (
  <CardFrame flexDirection="row" alignItems="center" gap={12} minHeight={64} padding={12} borderRadius={16} {...frame}>
    {icon}
    <Box flex={1}>
      {!!title && <Typography variant="body_md_bold">{title}</Typography>}
      {!!subtitle && <Typography variant="body_sm_regular">{subtitle}</Typography>}
    </Box>
    {!!rightText && <Typography variant="body_md_bold">{rightText}</Typography>}
    {extraRight}
    {!hideArrow && <IconMonochrome name="icon.common.chevron-right" />}
  </CardFrame>
);

/*
 * Centres a monochrome icon on a square box. It passes the name straight to `IconContent`, without
 * the swap that `IconMonochrome` makes for right-to-left layouts.
 */
import type { AnyIcon } from '../../model/AnyIcon';
import type { IconSize, IconTileStyle } from '../../model/iconStyles';
import { Box } from '../Box';
import { IconContent } from './IconContent';
import { useIconMonochromeMap } from './iconMaps';

interface IconTileProps extends IconTileStyle {
  name: AnyIcon;
  /**
   * The size of the drawing; the inherited `size` is the side of the tile.
   */
  iconSize: IconSize;
}

/** An icon on a coloured background. It's never mirrored. */
export const IconTile = ({ name, iconSize, color, backgroundColor, size, borderRadius }: IconTileProps) => (
  <Box
    width={size}
    height={size}
    borderRadius={borderRadius}
    backgroundColor={backgroundColor}
    alignItems="center"
    justifyContent="center"
  >
    <IconContent name={name} size={iconSize} color={color} iconMapping={useIconMonochromeMap()} />
  </Box>
);

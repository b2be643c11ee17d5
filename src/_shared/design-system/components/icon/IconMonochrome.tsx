/*
 * Draws an icon of the monochrome map, at size `sm` by default, and swaps directional icons in
 * right-to-left layouts before `IconContent` looks up the name. The swap needs both names of a
 * pair in the map.
 */
import type { IconMonochromeName } from '@/media/icons/model/monochromeIcons';
import type { AnyIcon } from '../../model/AnyIcon';
import type { IconSize } from '../../model/iconStyles';
import { useIsRightToLeft } from '../useIsRightToLeft';
import { IconContent, type IconColorProps } from './IconContent';
import { useIconMonochromeMap } from './iconMaps';

export interface IconMonochromeProps extends IconColorProps {
  name?: AnyIcon;
  size?: IconSize;
}

/** Icons that are replaced by their mirror image in right-to-left layouts. */
const mirrored: Partial<Record<IconMonochromeName, IconMonochromeName>> = {
  'icon.common.arrow-back': 'icon.common.arrow-forward',
  'icon.common.arrow-forward': 'icon.common.arrow-back',
  'icon.common.chevron-left': 'icon.common.chevron-right',
  'icon.common.chevron-right': 'icon.common.chevron-left',
  'icon.common.arrow-outward-right': 'icon.common.arrow-outward-left',
  'icon.common.arrow-outward-left': 'icon.common.arrow-outward-right',
};

export function IconMonochrome({ name, size = 'sm', color, colorKey }: IconMonochromeProps) {
  const isRightToLeft = useIsRightToLeft();
  // In a right-to-left layout 'icon.common.arrow-back' becomes 'icon.common.arrow-forward'. Names
  // without a partner, and drawings passed instead of a name, fall through to `name` unchanged.
  const shown = (typeof name === 'string' && isRightToLeft && mirrored[name]) || name;
  return (
    <IconContent name={shown} size={size} color={color} colorKey={colorKey} iconMapping={useIconMonochromeMap()} />
  );
}

IconMonochrome.displayName = 'Icon.Monochrome';
IconMonochrome.isIconMonochromeComponent = true;

/*
 * Draws an icon of the illustrative map, at size `md` by default. Until the hook has the map it
 * returns undefined, and `IconContent` keeps an empty space of the icon's size.
 */
import type { IconIllustrativeName } from '@/media/icons/model/illustrativeIcons';
import type { IconSize } from '../../model/iconStyles';
import { IconContent, type IconColorProps } from './IconContent';
import { useIconIllustrativeMap } from './iconMaps';

interface IconIllustrativeProps extends IconColorProps {
  name?: IconIllustrativeName;
  size?: IconSize;
}

export const IconIllustrative = ({ size = 'md', ...rest }: IconIllustrativeProps) => (
  <IconContent {...rest} size={size} iconMapping={useIconIllustrativeMap()} />
);

IconIllustrative.displayName = 'Icon.Illustrative';

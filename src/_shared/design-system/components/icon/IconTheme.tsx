import type { IconMonochromeName } from '@/media/icons/model/monochromeIcons';
import { iconThemeVariants, type IconThemeVariant } from '../../model/iconStyles';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconTile } from './IconTile';

interface IconThemeProps {
  variant: IconThemeVariant;
  /** Only for the neutral tile; the others have fixed icons. */
  name?: IconMonochromeName;
}

/** An icon on a small round tile that tells the theme of a program. */
export function IconTheme({ variant, name }: IconThemeProps) {
  const { name: ownName, ...tile } = iconThemeVariants(useDesignSystem().semanticTkn)[variant];
  if (name && variant !== 'neutral') throw new Error('Property name is valid with variant neutral ');
  return <IconTile {...tile} name={name ?? ownName} iconSize="xs" />;
}

IconTheme.displayName = 'Icon.Theme';
IconTheme.isIconThemeComponent = true;

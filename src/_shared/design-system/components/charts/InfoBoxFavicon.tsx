/*
 * Looks up the icon and colours of a message type and hands them to an IconTile sized by the info
 * box tokens.
 */
import type { AnyIcon } from '../../model/AnyIcon';
import { infoBoxVariants, type InfoBoxType } from '../../model/infoBoxVariants';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconTile } from '../icon/IconTile';

interface InfoBoxFaviconProps {
  type: InfoBoxType;
  /** Replaces the icon of the type. */
  iconMonochromeName?: AnyIcon;
}

/** The small icon tile at the start of a message. */
export function InfoBoxFavicon({ type, iconMonochromeName }: InfoBoxFaviconProps) {
  const { semanticTkn, componentTkn } = useDesignSystem();
  const variants = infoBoxVariants(semanticTkn);
  // The icon is renamed because the prop has the same name; what remains is spread onto the tile.
  // A type without an entry gets the default one.
  const { iconMonochromeName: ownIcon, ...colors } = variants[type] ?? variants.default;
  return (
    <IconTile
      {...colors}
      name={iconMonochromeName ?? ownIcon}
      iconSize="xs"
      size={componentTkn.infoBox.kuv_comp_infoBox_favicon_size}
      borderRadius={componentTkn.infoBox.kuv_comp_infoBox_favicon_cornerRadius}
    />
  );
}

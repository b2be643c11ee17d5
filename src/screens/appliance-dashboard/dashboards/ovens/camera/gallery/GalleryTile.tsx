/*
 * Draws one square of the gallery: the picture, a badge with the length if there is one, and a
 * round box in selection mode. The tile's path is first resolved to an address that can be shown.
 * Whether the tile is checked is decided by the parent, and that single value controls both the
 * look and what screen readers are told.
 */
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { GlyphMap } from '@/generated/icons/glyphs';
import { lengthText, type TileData } from '../model/galleryMedia';
import { useShownAddress } from './useShownAddress';

interface GalleryTileProps {
  tile: TileData;
  side: number;
  /** Undefined if the gallery isn't in selection mode. */
  isChecked?: boolean;
  onPress: () => void;
  onLongPress: () => void;
}

/**
 * After the named props are taken out, `pressable` holds just the two press handlers. `isChecked`
 * has three states: undefined gives a button without a box, false a checkbox with an empty circle,
 * and true a filled circle with a check mark.
 */
export function GalleryTile({ tile, side, isChecked, ...pressable }: GalleryTileProps) {
  const uri = useShownAddress(tile.path);
  // An empty text hides the badge just as undefined does. It is turned into a boolean below, so
  // that no bare string ends up as a child outside a text element.
  const length = lengthText(tile);
  return (
    <CustomPressable
      {...pressable}
      accessibilityRole={isChecked === undefined ? 'button' : 'checkbox'}
      accessibilityState={{ checked: isChecked }}
      accessibilityLabel={translate(`APP_GALLERY.TILE.${tile.mediaType.toUpperCase()}`, { time: tile.time })}
      style={[styles.tile, { width: side, height: side }]}
      testID={`gallery-${tile.mediaType}`}
    >
      <Picture source={{ uri }} />
      {!!length && (
        <View style={styles.length}>
          <IconMonochrome name={GlyphMap.play} size="xs" color={colors.solidWhite} />
          <Typography variant="body_sm_bold" color={colors.solidWhite}>
            {length}
          </Typography>
        </View>
      )}
      {isChecked !== undefined && (
        <View style={[styles.box, isChecked && styles.checked]}>
          {isChecked && <IconMonochrome name={GlyphMap.checkmark} size="xs" color={colors.solidWhite} />}
        </View>
      )}
    </CustomPressable>
  );
}

/**
 * The tile's margin is part of the width calculation in GalleryDays, where three tiles have six
 * margins of 2.5. `checked` follows `box` in the style list, so its border colour wins.
 */
const styles = StyleSheet.create({
  tile: { margin: 2.5 },
  length: { position: 'absolute', right: 8, bottom: 4, flexDirection: 'row', alignItems: 'center' },
  box: {
    position: 'absolute',
    top: 8,
    left: 8,
    alignItems: 'center',
    justifyContent: 'center',
    width: 16,
    height: 16,
    borderWidth: 1.5,
    borderRadius: 8,
    borderColor: colors.solidWhite,
  },
  checked: { borderColor: colors.azure, backgroundColor: colors.azure },
});

/*
 * Draws one food category as a checkbox tile, with a picture above its translated name and a tick
 * when it is selected. The tile keeps no selection of its own: the parent passes it in and changes
 * it when onPress is called.
 */
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useIsLargeText } from '@/_shared/design-system/components/useIsLargeText';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { shadows } from '@/_shared/design-system/model/legacyTheme';
import { translate } from '@/app/core/translate';
import { useAssetPicture } from '@/_shared/blocks/pictures/useAssetPicture';

interface Props {
  /** A text key. */
  name: string;
  isSelected: boolean;
  /**
   * Its presence is what disables and dims the tile; there is no separate flag.
   */
  disabledReason?: string;
  /**
   * Called for selecting and deselecting alike, so the parent has to toggle.
   */
  onPress: () => void;
}

/**
 * Both hooks must run on each render. In the style list useIsLargeText therefore stands before the
 * && and not after it.
 */
export function FoodCategoryTile({ name, isSelected, disabledReason, onPress }: Props) {
  // Only the last part of the text key counts: a name ending in .FISH gives TAR_NIX.FOOD.FISH, the
  // form of the keys in pictures.ts. Renaming that part of a text key means renaming the picture's
  // key too.
  const picture = useAssetPicture(['TAR_NIX', 'FOOD', name.split('.').at(-1)].join('.'));
  return (
    <View style={[styles.place, useIsLargeText() && styles.wide]}>
      <CustomPressable
        accessibilityRole="checkbox"
        accessibilityLabel={translate(name)}
        accessibilityState={{ checked: isSelected }}
        isDisabled={!!disabledReason}
        disabledReason={disabledReason}
        onPress={onPress}
        style={[styles.tile, isSelected && styles.selected, !!disabledReason && styles.dimmed]}
      >
        <Picture source={picture} height={107} style={styles.picture} />
        <View style={styles.band}>
          <Typography
            variant="title_xs"
            lineHeight={22}
            color={isSelected ? colors.solidWhite : undefined}
            style={styles.name}
          >
            {translate(name)}
          </Typography>
        </View>
        {isSelected && (
          <View style={styles.tick}>
            <IconMonochrome name="icon.common.icon-checkbox-filled" color={colors.veniceBlu} />
          </View>
        )}
      </CustomPressable>
    </View>
  );
}

/**
 * Two tiles of 50% fill a row of the wrapping parent, and large text gets a full row per tile. The
 * gap is padding inside that width, as a margin would push the second tile to the next row.
 */
const styles = StyleSheet.create({
  place: { width: '50%', padding: 5 },
  wide: { width: '100%' },
  tile: { borderRadius: 10, backgroundColor: colors.solidWhite, ...shadows.medium },
  selected: { backgroundColor: colors.veniceBlu },
  dimmed: { opacity: 0.5 },
  picture: { borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  band: { justifyContent: 'center', minHeight: 52, paddingHorizontal: 4 },
  name: { textAlign: 'center', textTransform: 'uppercase' },
  tick: { position: 'absolute', top: 8, end: 8, borderRadius: 4, backgroundColor: colors.solidWhite },
});

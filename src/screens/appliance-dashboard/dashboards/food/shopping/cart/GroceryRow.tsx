/*
 * Shows one bought item as a tappable name line with two chips below it, for its storage place and
 * its expiry date. The row keeps no state: it works out both chip labels from `item` and `places`
 * on each render and passes every tap to one of three callbacks. A newly chosen place or date
 * therefore appears only once the parent hands in a changed item.
 */
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Chips } from '@/_shared/design-system/components/input/Chips';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import type { SmartInventoryItem } from '@/services/model/records/foodRecords';
import { formatDate } from '../../model/expiry';
import { placeOf, type Place } from '../../model/places';
import { shownName } from '../../model/shownName';
import { entryText } from '../model/entryText';

interface GroceryRowProps {
  item: SmartInventoryItem;
  /**
   * The places among which `placeOf` looks up the one the item goes to.
   */
  places: readonly Place[];
  onOpen: () => void;
  onPlace: () => void;
  onDate: () => void;
}

/** A bought item, with its future place and expiry date. */
export function GroceryRow({ item, places, onOpen, onPlace, onDate }: GroceryRowProps) {
  // Doubles as a flag: without a formatted date, the second chip shows the no-date label and the
  // danger icon instead of the calendar.
  const date = formatDate(item.expirationDate);
  return (
    <View style={styles.row} testID="grocery">
      <CustomPressable onPress={onOpen} style={styles.name} pressableStyle={styles.pressed}>
        <Typography variant="body_md_bold" numberOfLines={2} style={styles.grows}>
          {entryText(item)}
        </Typography>
        <IconMonochrome name="icon.common.chevron-right" />
      </CustomPressable>
      <View style={styles.choices}>
        <Chips
          label={shownName(placeOf(item, places).name)}
          iconMonochromeName="icon.cool.inventory"
          onPress={onPlace}
        />
        <Chips
          label={
            date ? translate('REF.SHOPPING_LIST.CART.USE_BY', { date }) : translate('REF.SHOPPING_LIST.CART.NO_DATE')
          }
          iconMonochromeName={date ? 'icon.cross.calendar' : 'icon.cross.danger'}
          onPress={onDate}
        />
      </View>
    </View>
  );
}

/**
 * `grows` pushes the chevron to the right edge, and `flexWrap` moves the date chip to a second
 * line when both don't fit.
 */
const styles = StyleSheet.create({
  row: { backgroundColor: colors.solidWhite },
  name: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52, paddingHorizontal: 16 },
  pressed: { backgroundColor: colors.lightGrayAlpha2 },
  grows: { flex: 1 },
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
});

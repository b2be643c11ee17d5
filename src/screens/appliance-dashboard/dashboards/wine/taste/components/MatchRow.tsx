/*
 * Draws a wine as a pressable area with its bottle image, name and details, and beside it an
 * optional button for drinking a bottle. The row keeps no state: what it offers depends on the
 * callbacks and the bottle count that it is given.
 */
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import { translate } from '@/app/core/translate';
import type { WineBottle } from '@/services/model/records/wineRecords';
import { WineBottleImage } from '../../components/WineBottleImage';
import { WineTypesText } from '../../model/wineTexts';

interface MatchRowProps {
  wine: Partial<Pick<WineBottle, 'name' | 'type' | 'wineYard' | 'image'>>;
  /** The number of bottles that are left. */
  bottles?: number;
  /** Without it the row can't be pressed. */
  onPress?: () => void;
  /**
   * The button also needs a bottle count above zero, so a row without `bottles` has none even if
   * this is set.
   */
  onDrink?: () => void;
}

/** A wine that matches a dish. */
export function MatchRow({ wine, bottles, onPress, onDrink }: MatchRowProps) {
  // Any field of the wine may be missing. The name falls back to an empty string because the
  // label, the title and the test ID need text.
  const { name = '', type, wineYard, image } = wine;
  // Undefined means that the count is unknown and is left out. Zero is still passed to the
  // translation, though it hides the button below.
  const count = bottles === undefined ? '' : translate('WC.GENERAL.BOTTLES', { count: bottles });
  return (
    <View style={styles.row}>
      <CustomPressable accessibilityLabel={name} isDisabled={!onPress} onPress={() => onPress?.()} style={styles.wine}>
        <WineBottleImage image={image} type={type} height={64} />
        <ItemCore
          title={name}
          description={[type && translate(WineTypesText[type]), wineYard, count].filter(Boolean).join(' · ')}
        />
      </CustomPressable>
      {onDrink && !!bottles && (
        <View>
          <ActionButton
            size="sm"
            variant="secondary"
            label={translate('WC.GENERAL.DRINK')}
            onPress={onDrink}
            testID={`drink-${name}`}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 },
  wine: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
});

import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { QuantitySelector } from '@/_shared/kuv-ui/components/inputs/QuantitySelector';
import type { SmartInventoryItem } from '@/services/model/records/foodRecords';
import { expiryLook } from '../model/expiryLook';
import { isCategoryWine } from '../model/isCategoryWine';
import { quantityText } from '../model/quantityText';
import { shownName } from '../model/shownName';
import { useExpirationInfos } from '../useExpirationInfos';
import { DeletableRow } from './DeletableRow';
import { getCategoryFoodList } from './getCategoryFoodList';
import { SmartInventoryItemRow } from './SmartInventoryItemRow';

type Handler = (item: SmartInventoryItem) => void;

interface InventoryItemProps {
  item: SmartInventoryItem;
  /** The names of its place and its category, as text keys or plain text. */
  place?: string;
  category?: string;
  categoriesLength?: number;
  /** If set, a checkbox replaces the picture. */
  isChecked?: boolean;
  onPress?: Handler;
  onLongPress?: Handler;
  /** If set, the row can be swiped to delete it. */
  onDelete?: Handler;
  /** If set, minus and plus buttons are shown below the row. */
  onStep?: (item: SmartInventoryItem, step: 1 | -1) => void;
  /** The last of its group has no divider below these buttons. */
  isLast?: boolean;
}

/** An inventory item with the days until it expires. Wine has no expiry date. */
export const InventoryItem = memo(function InventoryItem(props: InventoryItemProps) {
  const { item, place, category, isChecked, onPress, onLongPress, onDelete, onStep } = props;
  const infos = useExpirationInfos({ date: isCategoryWine(category) ? undefined : item.expirationDate });
  const look = expiryLook(infos);
  const name = shownName(item.name);
  const tick = isChecked ? 'icon.common.icon-checkbox-filled' : 'icon.common.icon-checkbox-blank';

  const row = (
    <View style={styles.ground}>
      <SmartInventoryItemRow
        title={name}
        quantity={onStep ? undefined : quantityText(item)}
        position={shownName(place)}
        date={infos.formattedExpirationDate}
        categoriesLength={isChecked === undefined ? props.categoriesLength : 0}
        isChecked={isChecked}
        icon={
          isChecked === undefined ? (
            getCategoryFoodList(category, colors.veniceBlu, 32)
          ) : (
            <IconMonochrome name={tick} color={colors.veniceBlu} />
          )
        }
        renderExpiryDateCircle={look && <View style={[styles.circle, { backgroundColor: look.circle }]} />}
        renderDaysLeft={
          look && (
            <Typography variant="body_xs_regular" color={look.color} numberOfLines={1}>
              {look.text}
            </Typography>
          )
        }
        onPress={onPress && (() => onPress(item))}
        onLongPress={onLongPress && (() => onLongPress(item))}
      />
      {onStep && (
        <View style={[styles.steps, props.isLast && styles.last]}>
          <QuantitySelector
            quantity={quantityText(item)}
            accessibilityLabel={name}
            isMinusDisabled={item.quantity <= 0}
            onPressMinus={() => onStep(item, -1)}
            onPressPlus={() => onStep(item, 1)}
          />
        </View>
      )}
    </View>
  );
  return onDelete ? <DeletableRow onDelete={() => onDelete(item)}>{row}</DeletableRow> : row;
});

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.solidWhite },
  circle: { flex: 1, borderRadius: 6 },
  // It covers the row's divider and has its own, so that the buttons visibly belong to the item above.
  steps: {
    alignItems: 'flex-end',
    marginHorizontal: 16,
    marginTop: -8,
    paddingBottom: 8,
    borderBottomWidth: 1,
    borderBottomColor: colors.disabled,
    backgroundColor: colors.solidWhite,
  },
  last: { borderBottomWidth: 0 },
});

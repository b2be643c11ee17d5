/*
 * Renders items as a radio group and reports the id of a pressed row through `onSelect`. The list
 * keeps no selection itself: the caller has to pass the new selectedId back for the mark to move.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { ChoiceMark } from '@/_shared/kuv-ui/components/selection/ChoiceMark';
import { RadioWithInformationItem, type RadioWithInformationItemProps } from './RadioWithInformationItem';

export interface RadioWithInformation extends RadioWithInformationItemProps {
  /**
   * Serves as key, as the value given to onSelect and for comparison with selectedId, so it must
   * be unique within the list.
   */
  id: string;
  /** If set, the row is disabled, and pressing it shows this text. */
  disabledReason?: string;
}

interface RadioWithInformationListProps {
  items: readonly RadioWithInformation[];
  /**
   * If it is missing or matches no item, no row is checked.
   */
  selectedId?: string;
  onSelect: (id: string) => void;
}

/** A list of rows with a single selection. */
export const RadioWithInformationList = memo(function RadioWithInformationList(props: RadioWithInformationListProps) {
  const { items, selectedId, onSelect } = props;
  // The id and the reason are taken out before the rest is spread into the item. The accessibility
  // state and the visible mark come from the same comparison, so they can't disagree.
  return (
    <View role="radiogroup" style={styles.list}>
      {items.map(({ id, disabledReason, ...item }, place) => (
        <CustomPressable
          key={id}
          accessibilityRole="radio"
          accessibilityState={{ checked: id === selectedId }}
          isDisabled={!!disabledReason}
          disabledReason={disabledReason}
          onPress={() => onSelect(id)}
          style={[styles.row, place > 0 && styles.ruled, !!disabledReason && styles.disabled]}
        >
          <View style={styles.item}>
            <RadioWithInformationItem {...item} />
          </View>
          <ChoiceMark kind="radio" selected={id === selectedId} style={styles.mark} />
        </CustomPressable>
      ))}
    </View>
  );
});

/**
 * `ruled` is applied from the second row on, so no line is drawn above the first. `disabled` fades
 * the whole row, including its mark.
 */
const styles = StyleSheet.create({
  list: { borderRadius: 8, backgroundColor: colors.solidWhite },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 60, marginHorizontal: 16 },
  ruled: { borderTopWidth: 1, borderTopColor: colors.disabled },
  disabled: { opacity: 0.6 },
  item: { flex: 1 },
  mark: { color: colors.veniceBlu },
});

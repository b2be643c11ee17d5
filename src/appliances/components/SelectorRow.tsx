/*
 * Draws one row of a radio list: a ring that is filled when the row is chosen, a dot for the
 * connection, and the name with its ending. The row keeps no state, and the choice is changed by
 * whoever handles `onPress`.
 */
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { getActivityColor } from './model/getActivityColor';
import type { SelectorItem } from './model/selectorItem';

interface Props {
  item: SelectorItem;
  isSelected: boolean;
  isDemoMode: boolean;
  onPress: () => void;
}

/** One appliance in the selector: whether it's the chosen one, whether it's connected, and what it's called. */
export function SelectorRow({ item, isSelected, isDemoMode, onPress }: Props) {
  // Such a name is itself a translation key, so it is translated in place of the label and gets no
  // brand.
  const isPet = item.name?.includes('PET') ?? false;
  const label = isPet ? translate(item.name ?? '') : item.label;
  // Demo mode wins over the brand. A `false` or missing ending is filtered out before joining, so
  // no trailing space is left.
  const ending = isDemoMode ? translate('GLOBALS.DROPDOWN_APPLIANCE.DEMO_MODE') : !isPet && item.brand;
  // Offline without an error: the dot gets an outline, except in demo mode. An item whose
  // `hasOnOffStatus` is exactly `false` gets neither colour nor outline, but its empty point still
  // keeps the texts aligned.
  const isQuiet = !item.online && !item.isInError;
  const dot = {
    backgroundColor: getActivityColor({ item, isUpdate: item.online, isDemoMode, type: 'applianceDetail' }),
  };
  return (
    <CustomPressable
      onPress={onPress}
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      style={styles.row}
    >
      <View style={[styles.point, styles.ring, isSelected && { backgroundColor: colors.solidBlack }]} />
      <View style={[styles.point, item.hasOnOffStatus !== false && [dot, isQuiet && !isDemoMode && styles.ring]]} />
      <Typography variant={isSelected ? 'body_md_bold' : 'body_md_regular'} numberOfLines={2} style={styles.text}>
        {[label, ending].filter(Boolean).join(' ')}
      </Typography>
    </CustomPressable>
  );
}

/**
 * Both points share `point`, so the choice and the connection have the same size; `ring` only adds
 * a border.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingVertical: 8 },
  point: { width: 10, height: 10, borderRadius: 5 },
  ring: { borderWidth: 1, borderColor: colors.mineShaft },
  text: { flex: 1 },
});

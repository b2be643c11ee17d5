/*
 * Draws one row of food: a picture with an expiry circle at its corner, then title, quantity and
 * position, then the expiry date and the days left. It holds no item and calculates nothing about
 * expiry, but shows the finished texts and nodes that its parent passes. The row's height comes
 * from the same hook that lists use for their layout, so the drawn and the calculated heights
 * agree.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useIsLargeText } from '@/_shared/design-system/components/useIsLargeText';
import { useTextSize } from '@/_shared/design-system/components/useTextSize';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { FoodPicture } from './FoodPicture';

/** Includes the divider. Lists use it to calculate the positions of rows that aren't rendered. */
export const useRowHeight = () => useTextSize(73);

interface SmartInventoryItemRowProps {
  title: string;
  quantity?: string;
  position?: string;
  date?: string;
  renderDaysLeft?: ReactNode;
  /** The number of items in its group. If set, the group's heading shows the picture instead of the row. */
  categoriesLength?: number;
  icon?: ReactNode;
  renderExpiryDateCircle?: ReactNode;
  /** If set, the row is a checkbox. */
  isChecked?: boolean;
  /**
   * Without it the row is disabled and its role is `none`, even if `isChecked` is set.
   */
  onPress?: () => void;
  onLongPress?: () => void;
}

/**
 * Stands in for a missing `onPress`. It's a constant, so the pressable gets the same function on
 * each render.
 */
const nothing = () => {};

export const SmartInventoryItemRow = memo(function SmartInventoryItemRow(props: SmartInventoryItemRowProps) {
  // A missing `categoriesLength` counts as 0, so a row outside a group shows its own icon. With a
  // length of 3, `FoodPicture` gets `false` as its child and stays an uncoloured spacer, which
  // keeps the texts aligned with other rows.
  const { title, quantity, position, date, categoriesLength = 0, isChecked } = props;
  const height = useRowHeight();
  // Large text puts the dates below the texts instead of beside them, where both would have too
  // little width.
  const isLargeText = useIsLargeText();
  return (
    <CustomPressable
      accessibilityRole={!props.onPress ? 'none' : isChecked === undefined ? 'button' : 'checkbox'}
      accessibilityState={{ checked: isChecked }}
      onPress={props.onPress ?? nothing}
      isDisabled={!props.onPress}
      onLongPress={props.onLongPress}
      style={[styles.row, { height }]}
      pressableStyle={styles.pressed}
      testID="inventory-item"
    >
      <FoodPicture>
        {categoriesLength === 0 && (
          <>
            {props.icon}
            <View style={styles.corner}>{props.renderExpiryDateCircle}</View>
          </>
        )}
      </FoodPicture>
      <View style={[styles.facts, isLargeText && styles.below]}>
        <View style={styles.texts}>
          <View style={styles.line}>
            <Typography variant="body_md_bold" numberOfLines={1} style={styles.title}>
              {title}
            </Typography>
            <Typography variant="body_sm_regular" color={colors.doveGrey} numberOfLines={1} style={styles.quantity}>
              {quantity}
            </Typography>
          </View>
          <Typography variant="body_xs_regular" numberOfLines={1}>
            {position}
          </Typography>
        </View>
        <View style={isLargeText ? styles.line : styles.dates}>
          <Typography variant="body_xs_bold" numberOfLines={1}>
            {date}
          </Typography>
          {props.renderDaysLeft}
        </View>
      </View>
    </CustomPressable>
  );
});

/**
 * The pressed background reaches 16 beyond each side to make up for the row's horizontal margin of
 * 16. If one changes, the other must follow.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    marginHorizontal: 16,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.disabled,
  },
  pressed: { left: -16, right: -16, backgroundColor: colors.lightGrayAlpha2 },
  corner: { position: 'absolute', top: -6, end: -6, width: 12, height: 12 },
  facts: { flex: 1, flexDirection: 'row', gap: 12, minWidth: 0 },
  below: { flexDirection: 'column', gap: 0 },
  texts: { flex: 1, minWidth: 0 },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
  title: { flexShrink: 1 },
  quantity: { flexShrink: 0 },
  dates: { minWidth: 72, alignItems: 'flex-end', gap: 4, paddingTop: 4 },
});

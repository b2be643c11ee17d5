/*
 * Lays out a row with a switch, in one of two forms. Without an arrow the whole row is one
 * pressable that toggles the value. With an arrow the texts become a pressable of their own, and
 * the switch stays separate beside it.
 */
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { ToggleMark } from '@/_shared/design-system/components/items/ToggleMark';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { HoodRowTexts, type HoodRowTextsProps } from './HoodRowTexts';
import type { Lock } from './useHoodLocks';

/**
 * Extends the props of the texts, so that the row can pass all of its props on to HoodRowTexts.
 */
export interface HoodControlCardRowProps extends HoodRowTextsProps, Lock {
  /**
   * The row keeps no state: the switch shows this value until the parent changes it.
   */
  value: boolean;
  /**
   * Gets no new value, so the caller has to work out the next one itself.
   */
  onChange: () => void;
  /** If set, pressing the texts opens a drawer, and only the switch itself changes the value. */
  isArrowPresent?: boolean;
  /**
   * Has no effect unless isArrowPresent is set.
   */
  onArrowPress?: () => void;
  testID?: string;
}

/** A row with a switch on the hood's card. */
export function HoodControlCardRow(props: HoodControlCardRowProps) {
  const { title, value, onChange, disabled, onDisablePress, isArrowPresent, onArrowPress, state, testID } = props;
  // Wraps both presses. A disabled row still reacts, but calls onDisablePress in place of the
  // action, so the user can learn the reason. A missing handler is skipped.
  const press = (act?: () => void) => () => (disabled ? onDisablePress : act)?.();
  // Created once and placed in one of the two pressables, depending on the arrow.
  const texts = <HoodRowTexts {...props} />;

  return (
    <View style={styles.row}>
      {isArrowPresent && (
        <CustomPressable
          onPress={press(onArrowPress)}
          style={[styles.part, styles.wide, styles.beforeSwitch]}
          pressableStyle={styles.pressed}
          testID={`${testID}-more`}
        >
          {texts}
          <IconMonochrome name="icon.common.chevron-right" color={disabled ? colors.grayNormal : colors.solidWhite} />
        </CustomPressable>
      )}
      <CustomPressable
        accessibilityRole="switch"
        accessibilityLabel={title}
        accessibilityState={{ checked: value, busy: state === 'waiting' }}
        onPress={press(onChange)}
        style={[styles.part, !isArrowPresent && styles.wide]}
        pressableStyle={styles.pressed}
        testID={testID}
      >
        {!isArrowPresent && texts}
        <View style={[styles.mark, disabled && styles.dim]}>
          <ToggleMark isOn={value} />
        </View>
      </CustomPressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: colors.lightGrayAlpha2 },
  part: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
  wide: { flex: 1 },
  beforeSwitch: { paddingEnd: 0 },
  pressed: { backgroundColor: colors.lightGrayAlpha2 },
  // A white border that makes the switch visible on the dark background.
  mark: { padding: 1, borderRadius: 20, backgroundColor: colors.solidWhite },
  dim: { opacity: 0.4 },
});

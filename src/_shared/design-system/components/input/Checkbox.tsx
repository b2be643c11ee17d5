/*
 * Draws a checkbox with its label and an error message below. It holds no selection itself: a
 * press reports the opposite of `isSelected`, and the box changes once the caller passes the new
 * value back. The generated id links the pressable to its message, and only while there is an
 * error.
 */
import { useId, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '../CustomPressable';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconMonochrome } from '../icon/IconMonochrome';
import { Typography } from '../Typography';
import { FieldMessage } from './FieldMessage';

export interface CheckboxProps {
  label: ReactNode;
  isSelected?: boolean;
  /** Some, but not all, of the items that the box represents are selected. */
  isIndeterminate?: boolean;
  /** Called with the new state. */
  onPress: (isSelected: boolean) => void;
  isDisabled?: boolean;
  errorMessage?: string;
  accessibilityLabel?: string;
}

export function Checkbox({
  label,
  isSelected = false,
  isIndeterminate = false,
  onPress,
  isDisabled = false,
  errorMessage,
  ...rest
}: CheckboxProps) {
  // An explicit `accessibilityLabel` wins over a label of plain text. A label made of nodes leaves
  // this undefined.
  const accessibilityLabel = rest.accessibilityLabel ?? (typeof label === 'string' ? label : undefined);
  const messageId = useId();
  const { radioCheckbox } = useDesignSystem().componentTkn;
  // Part of the token names below. An error wins over the selection, so a ticked, disabled box
  // with a message takes the colour of `error_disabled`.
  const state = errorMessage ? 'error' : isSelected || isIndeterminate ? 'selected' : 'unselected';
  // The press layer is centred on the row's minimum height: a target of 48 and a layer of 40 would
  // give a `top` of 4.
  const size = radioCheckbox.kuv_comp_radioCheckbox_stateLayer_size;

  // Indeterminate wins over selected, in the same order as in `accessibilityState`, so that the
  // drawing and the spoken state agree.
  const glyph = isIndeterminate
    ? 'icon.common.icon-checkbox-indeterminate'
    : isSelected
      ? 'icon.common.icon-checkbox-filled'
      : 'icon.common.icon-checkbox-blank';

  return (
    <View>
      <CustomPressable
        accessibilityRole="checkbox"
        accessibilityLabel={accessibilityLabel}
        accessibilityHint={errorMessage}
        aria-describedby={errorMessage && messageId}
        accessibilityState={{ checked: isIndeterminate ? 'mixed' : isSelected }}
        isDisabled={isDisabled}
        onPress={() => onPress(!isSelected)}
        style={[
          styles.row,
          {
            gap: radioCheckbox.kuv_comp_radioCheckbox_gap,
            minHeight: radioCheckbox.kuv_comp_radioCheckbox_target,
          },
        ]}
        pressableStyle={{
          top: (radioCheckbox.kuv_comp_radioCheckbox_target - size) / 2,
          left: -radioCheckbox.kuv_comp_radioCheckbox_stateLayer_padding,
          right: undefined,
          bottom: undefined,
          width: size,
          height: size,
          borderRadius: size,
          backgroundColor: radioCheckbox[`kuv_comp_radioCheckbox_stateLayer_${state}`],
        }}
      >
        <IconMonochrome
          name={glyph}
          color={radioCheckbox[`kuv_comp_radioCheckbox_color_${state}_${isDisabled ? 'disabled' : 'enabled'}`]}
        />
        <Typography
          variant="body_sm_regular"
          colorKey={isDisabled ? 'kuv_sem_color_state_onDisabledContainer' : undefined}
          style={styles.label}
        >
          {label}
        </Typography>
      </CustomPressable>
      <FieldMessage id={messageId} error={errorMessage} />
    </View>
  );
}

Checkbox.displayName = 'Checkbox';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flexGrow: 1, flexShrink: 1 },
});

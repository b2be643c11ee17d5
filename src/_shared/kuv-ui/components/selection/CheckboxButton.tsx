/*
 * Shows a checkbox mark and an optional title within one pressable, so that a press on either
 * calls `action`. Whether it's ticked is up to the parent: the component only draws `selected` and
 * never changes it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { TypedText } from '../visuals/TypedText';
import { ChoiceMark } from './ChoiceMark';

interface CheckboxButtonProps {
  /**
   * Any falsy title, such as an empty string, leaves the box alone and then calls for
   * `accessibilityLabel`.
   */
  title?: ReactNode;
  selected?: boolean;
  /**
   * Gets no argument, so the caller works out the new state from its own.
   */
  action?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Comes after the default colour, so a `color` in it wins even when disabled. A `fontSize` above
   * 50 makes `ChoiceMark` pick its larger size.
   */
  iconStyle?: StyleProp<TextStyle>;
  titleStyle?: StyleProp<TextStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** For a box without a title. */
  accessibilityLabel?: string;
}

/** A box to tick, with its title. */
export function CheckboxButton(props: CheckboxButtonProps) {
  const { title, selected = false, action, disabled = false, style, iconStyle, titleStyle } = props;
  const color = disabled ? colors.silverChalice : colors.tundora;
  return (
    <CustomPressable
      accessibilityRole="checkbox"
      accessibilityLabel={props.accessibilityLabel}
      accessibilityState={{ checked: selected }}
      isDisabled={disabled}
      onPress={() => action?.()}
      style={[styles.button, style]}
      pressableStyle={styles.pressed}
    >
      <View style={[styles.row, props.contentContainerStyle]}>
        <ChoiceMark kind="checkbox" selected={selected} style={[{ color }, iconStyle]} />
        {!!title && (
          <TypedText type="DESCRIPTION" color={color} style={[styles.title, titleStyle]}>
            {title}
          </TypedText>
        )}
      </View>
    </CustomPressable>
  );
}

/**
 * `flexShrink` lets a long title wrap inside the row instead of pushing past its edge.
 */
const styles = StyleSheet.create({
  button: { minHeight: 44, justifyContent: 'center' },
  pressed: { borderRadius: 8, backgroundColor: colors.lightGrayAlpha2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 5 },
  title: { flexShrink: 1, fontSize: 13 },
});

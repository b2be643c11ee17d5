/*
 * Puts a description in front of a BaseSwitch and lets a disabled switch answer a tap. Normally
 * the row is all there is, and presses go straight to BaseSwitch. If the switch is disabled and
 * has a disabledOnPress, the row becomes a mere picture under a transparent control that takes the
 * tap in its place.
 */
import { StyleSheet, Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { shownText } from '@/_shared/design-system/components/shownText';
import { theme } from '@/_shared/design-system/model/kitTheme';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { families, sizes } from '@/_shared/design-system/model/legacyTheme';
import { BaseSwitch } from './BaseSwitch';

interface LabeledSwitchProps {
  value: boolean;
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  /** Called by a tap on the disabled switch, to explain why it can't be changed. */
  disabledOnPress?: () => void;
  activeColor?: string;
  description?: string;
  /** What it switches, if the description doesn't say it. */
  accessibilityLabel?: string;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

export function LabeledSwitch({
  value,
  onValueChange,
  disabled = false,
  disabledOnPress,
  activeColor = theme.colors['blue-100'],
  description,
  accessibilityLabel = description,
  textStyle,
  style,
}: LabeledSwitchProps) {
  // Named after what a press would do, not after the present state: a switch that is on gets
  // 'SwitchToOff'. The row uses it as its test ID and label.
  const name = value ? 'SwitchToOff' : 'SwitchToOn';
  // The action's name is the last resort, for a switch with neither a label nor a description. An
  // empty string counts as given and is kept.
  const label = accessibilityLabel ?? name;
  // Both are needed: an enabled switch ignores disabledOnPress, and a disabled one without it
  // stays a plain row that doesn't react.
  const explains = disabled && disabledOnPress;

  // When the control above takes over, the row is hidden from screen readers and lets touches
  // through. Otherwise the same switch would be announced twice.
  const row = (
    <View
      testID={name}
      accessibilityLabel={name}
      aria-hidden={!!explains}
      style={[styles.row, explains && styles.untouchable, style]}
    >
      {!!description && <Text style={[styles.description, textStyle]}>{shownText(description)}</Text>}
      <BaseSwitch
        value={value}
        onValueChange={onValueChange}
        disabled={disabled}
        backgroundActive={activeColor}
        circleSpacing={1}
        switchWidthMultiplier={2.1}
        accessibilityLabel={label}
      />
    </View>
  );
  // From here on the switch is disabled but still explains itself. The covering control isn't
  // marked as disabled, so it can be pressed, and it repeats the label and the checked state
  // because the row's own are hidden.
  if (!explains) return row;
  return (
    <View>
      {row}
      {/* Above the row instead of around it, as a control can't contain another. */}
      <CustomPressable
        accessibilityRole="switch"
        accessibilityLabel={label}
        accessibilityState={{ checked: value }}
        onPress={disabledOnPress}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  untouchable: { pointerEvents: 'none' },
  description: {
    flexShrink: 1,
    paddingEnd: 4,
    fontFamily: families.regular,
    fontSize: sizes.smallish,
    color: colors.doveGrey,
  },
});

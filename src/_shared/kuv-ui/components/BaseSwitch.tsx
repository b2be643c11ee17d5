/*
 * Draws a switch as a pressable track with a thumb that slides across it. The parent owns the
 * value: a press only reports the opposite value, and the thumb moves once the parent passes it
 * back. The track's colour changes at once with the value, while the thumb follows in an
 * animation.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { ownColors } from '@/_shared/design-system/model/ownColors';

export interface BaseSwitchProps {
  value: boolean;
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  /** The track's colour while it's on. */
  backgroundActive?: string;
  /** An alias of `backgroundActive`. */
  activeColor?: string;
  circleSize?: number;
  circleSpacing?: number;
  /** The switch's width as a multiple of the circle's. */
  switchWidthMultiplier?: number;
  testID?: string;
  accessibilityLabel?: string;
}

export function BaseSwitch({
  value,
  onValueChange,
  disabled = false,
  backgroundActive,
  activeColor = backgroundActive,
  circleSize = 20,
  circleSpacing = 2,
  switchWidthMultiplier = 2,
  testID,
  accessibilityLabel,
}: BaseSwitchProps) {
  // The toggle's tokens supply the colours only; the measures come from the props.
  const { toggle } = useDesignSystem().componentTkn;
  const width = circleSize * switchWidthMultiplier;
  // How far the thumb moves between the two paddings. The defaults give a width of 40 and a travel
  // of 40 - 20 - 2 * 2 = 16; a spacing of 1 and a multiplier of 2.1 give 42 - 20 - 2 = 20.
  const travel = width - circleSize - 2 * circleSpacing;
  // Created once and kept for the life of the component. It starts at the current value, so a
  // switch that is on at first doesn't slide there.
  const [position] = useState(() => new Animated.Value(value ? 1 : 0));

  // Runs from wherever the thumb is, so a change in the middle of a slide turns it round without a
  // jump. The native driver can animate it because only a transform depends on the position.
  useEffect(() => {
    Animated.timing(position, { toValue: value ? 1 : 0, duration: 160, useNativeDriver: true }).start();
  }, [position, value]);

  // Being disabled outranks a custom colour: activeColor counts only while the switch is enabled,
  // and it never affects the off state.
  const track = {
    on: disabled ? toggle.kuv_comp_toggle_track_disabledOn : (activeColor ?? toggle.kuv_comp_toggle_track_enabledOn),
    off: disabled ? toggle.kuv_comp_toggle_track_disabledOff : toggle.kuv_comp_toggle_track_enabledOff,
  };

  return (
    <CustomPressable
      accessibilityRole="switch"
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ checked: value }}
      testID={testID}
      isDisabled={disabled}
      onPress={() => onValueChange?.(!value)}
      style={{
        ...ownColors,
        width,
        padding: circleSpacing,
        // Always left to right: "on" is on the right in every language.
        direction: 'ltr',
        borderRadius: circleSize,
        backgroundColor: value ? track.on : track.off,
      }}
    >
      <Animated.View
        style={[
          styles.thumb,
          {
            width: circleSize,
            height: circleSize,
            borderRadius: circleSize,
            backgroundColor: toggle.kuv_comp_toggle_thumb_dafault,
            transform: [{ translateX: position.interpolate({ inputRange: [0, 1], outputRange: [0, travel] }) }],
          },
        ]}
      />
    </CustomPressable>
  );
}

/**
 * Touches pass through the thumb to the pressable track beneath it.
 */
const styles = StyleSheet.create({ thumb: { pointerEvents: 'none' } });

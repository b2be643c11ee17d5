/*
 * Draws a switch whose thumb slides when `isOn` changes. It handles no presses itself and only
 * shows the state it's given. The thumb's offset is animated, while the track's colour is read
 * from the tokens and changes at once.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { ownColors } from '../../model/ownColors';
import { useDesignSystem } from '../DesignSystemProvider';

interface ToggleMarkProps {
  isOn: boolean;
  isDisabled?: boolean;
}

/** The switch symbol of a row that can be pressed as a whole. */
export function ToggleMark({ isOn, isDisabled = false }: ToggleMarkProps) {
  const { toggle } = useDesignSystem().componentTkn;
  const inset = toggle.kuv_comp_toggle_innerX;
  const side = toggle.kuv_comp_toggle_thumb_size;
  // What is left of the width after the thumb and the inset on both sides: a width of 52, a thumb
  // of 24 and an inset of 4 would give 20.
  const travel = toggle.kuv_comp_toggle_width - side - 2 * inset;
  // Starts at its final place, so a mark that is on from the beginning doesn't slide in.
  const [offset] = useState(() => new Animated.Value(isOn ? travel : 0));
  useEffect(() => {
    Animated.timing(offset, { toValue: isOn ? travel : 0, duration: 160, useNativeDriver: true }).start();
  }, [offset, isOn, travel]);

  const state = `${isDisabled ? 'disabled' : 'enabled'}${isOn ? 'On' : 'Off'}` as const;
  return (
    <Animated.View
      style={{
        ...ownColors,
        // Always left to right: "on" is on the right in every language.
        direction: 'ltr',
        width: toggle.kuv_comp_toggle_width,
        height: toggle.kuv_comp_toggle_height,
        padding: inset,
        borderRadius: toggle.kuv_comp_toggle_height,
        backgroundColor: toggle[`kuv_comp_toggle_track_${state}`],
      }}
    >
      <Animated.View
        style={{
          width: side,
          height: side,
          borderRadius: side,
          backgroundColor: toggle.kuv_comp_toggle_thumb_dafault,
          transform: [{ translateX: offset }],
        }}
      />
    </Animated.View>
  );
}

/*
 * Joins a drag hook, an adjustable element and a filled block that slides inside the track. The
 * hook turns touches into values and a shared position, which moves the block without rendering
 * this component. During a drag new values only go out to the caller; the state changes once the
 * touch ends. Adjustments through Adjustable skip the gesture but report to the same callbacks.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { translate } from '@/app/core/translate';
import { nearestValue, sliderScale } from '../../model/sliderScale';
import { useDesignSystem } from '../DesignSystemProvider';
import { Adjustable } from './Adjustable';
import { GestureArea } from './GestureArea';
import { REACH, useVerticalDrag } from './useVerticalDrag';

export interface SliderVerticalProps {
  min: number;
  max: number;
  /** The initial value. When it changes, the slider moves there. */
  initialVal: number;
  stepSize?: number;
  /** Called when a touch starts. */
  onPanResponderGrant?: () => void;
  /** Called with every new value while the finger moves. */
  onPanResponderMove?: (value: number) => void;
  /** Called with the final value, even if it hasn't changed. */
  onChange: (value: number) => void;
  /** The colour of the filled part. */
  backgroundColor?: string;
  /** The value with its unit, for screen readers. */
  valueText?: (value: number) => string;
  accessibilityLabel?: string;
}

/** A tall slider, such as a thermostat's. */
export function SliderVertical(props: SliderVerticalProps) {
  const { initialVal, onPanResponderGrant, onPanResponderMove, onChange, valueText, backgroundColor } = props;
  const { accessibilityLabel = translate('DS.ACCESSIBILITY.VALUE') } = props;
  const { verticalSlider } = useDesignSystem().componentTkn;
  const { sizes } = useDesignSystem().semanticTkn;
  const height = verticalSlider.kuv_comp_verticalSlider_height;
  // The gap counts twice, above and below the handle. With a height of 4 and a gap of 8, the hook
  // reserves 20 of the track for it.
  const handle = { height: sizes.kuv_sem_size_4, gap: sizes.kuv_sem_size_8 };

  const scale = sliderScale({ min: props.min, max: props.max, step: props.stepSize });
  const [chosen, setChosen] = useState(initialVal);
  const [followed, setFollowed] = useState(initialVal);
  // Only a changed prop overrides the chosen value, so a caller that keeps passing the same one
  // doesn't undo the user's choice. Object.is also treats NaN as equal to itself, which `!==`
  // wouldn't, and so avoids an endless render loop.
  if (!Object.is(followed, initialVal)) {
    setFollowed(initialVal);
    setChosen(initialVal);
  }
  const value = nearestValue(scale, chosen);

  const { gesture, top } = useVerticalDrag({
    scale,
    value,
    height,
    handle,
    onBegin: () => onPanResponderGrant?.(),
    onMove: (moved) => onPanResponderMove?.(moved),
    // After an interrupted drag, final is the value from before the touch. It goes to
    // onPanResponderMove, so that a caller who followed the moves gets back to it, and onChange
    // isn't called.
    onEnd: (final, isInterrupted) => {
      setChosen(final);
      if (isInterrupted) onPanResponderMove?.(final);
      else onChange(final);
    },
  });
  // The block is as high as the track and is pushed down by top; the track's hidden overflow cuts
  // off the rest. At the highest value top is 0, at the lowest the block still shows enough to
  // hold the handle.
  const filled = useAnimatedStyle(() => ({ transform: [{ translateY: top.get() }] }));
  const topRadius = verticalSlider.kuv_comp_verticalSlider_thumb_cornerRadius_top;
  const bottomRadius = verticalSlider.kuv_comp_verticalSlider_thumb_cornerRadius_bottom;

  return (
    <GestureArea gesture={gesture} touchAction="pan-y" style={styles.area}>
      <Adjustable
        scale={scale}
        value={value}
        valueText={valueText?.(value)}
        accessibilityLabel={accessibilityLabel}
        onAdjust={(adjusted) => {
          // An adjustment has no touch, so the callbacks run here in the order of a drag: start,
          // move, final value.
          onPanResponderGrant?.();
          onPanResponderMove?.(adjusted);
          setChosen(adjusted);
          onChange(adjusted);
        }}
        style={[
          styles.track,
          {
            width: verticalSlider.kuv_comp_verticalSlider_width,
            height,
            borderRadius: verticalSlider.kuv_comp_verticalSlider_track_cornerRadius,
            backgroundColor: verticalSlider.kuv_comp_verticalSlider_track_color,
          },
        ]}
      >
        <Animated.View
          style={[
            {
              height,
              borderTopLeftRadius: topRadius,
              borderTopRightRadius: topRadius,
              borderBottomLeftRadius: bottomRadius,
              borderBottomRightRadius: bottomRadius,
              backgroundColor: backgroundColor ?? verticalSlider.kuv_comp_verticalSlider_thumb_cool,
            },
            filled,
          ]}
        >
          <View style={[styles.reach, { top: handle.gap + handle.height / 2 - REACH }]}>
            <View
              style={{
                width: sizes.kuv_sem_size_40,
                height: handle.height,
                borderRadius: handle.height,
                backgroundColor: verticalSlider.kuv_comp_verticalSlider_handle_color,
              }}
            />
          </View>
        </Animated.View>
      </Adjustable>
    </GestureArea>
  );
}

SliderVertical.displayName = 'Slider.Vertical';

/**
 * The reach box is 2 * REACH = 48 high and centred on the handle, the same distance that
 * isOnHandle accepts in the hook. If the two differed, some touches would grab the handle and
 * scroll the page as well.
 */
const styles = StyleSheet.create({
  area: { alignSelf: 'center' },
  track: { overflow: 'hidden' },
  reach: {
    position: 'absolute',
    width: '100%',
    height: 2 * REACH,
    alignItems: 'center',
    justifyContent: 'center',
    // Otherwise the browser would scroll the page while dragging.
    ...({ touchAction: 'none' } as object),
  },
});

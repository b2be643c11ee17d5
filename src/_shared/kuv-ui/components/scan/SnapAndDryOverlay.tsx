/*
 * Stacks the outline of the opening, an optional title and a circle whose level can be dragged or
 * adjusted step by step. The level belongs to the caller: both ways of changing it end in
 * `setPercentage`, and the new value comes back as `percentage`. The circle and its gesture area
 * need the measured size of the overlay, so they appear only after the first layout.
 */
import { useState } from 'react';
import { StyleSheet, View, type LayoutRectangle } from 'react-native';
import { usePanGesture } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Adjustable } from '@/_shared/design-system/components/sliders/Adjustable';
import { GestureArea } from '@/_shared/design-system/components/sliders/GestureArea';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { nearestValue, sliderScale } from '@/_shared/design-system/model/sliderScale';
import { translate } from '@/app/core/translate';
import { TypedText } from '../visuals/TypedText';
import { CircleSVG } from './CircleSVG';
import { MaskSVG } from './MaskSVG';
import type { MaskMeasures } from './model/MaskMeasures';

export interface SnapAndDryOverlayProps {
  isActive?: boolean;
  title?: string;
  /** How full the drum is, from 0 to 100. */
  percentage?: number;
  /**
   * Without it the drag is disabled and adjusting has no effect, so the overlay just displays the
   * level.
   */
  setPercentage?: (percentage: number) => void;
  /** As the configuration service gives it. */
  snapAndDryConfiguration?: { maskMesures?: MaskMeasures };
}

/**
 * The drawing and the conversion of a drag both rely on this size, so they must keep sharing it.
 */
const SIZE = 300;
/**
 * Shared by the drag and the adjustable control, so both use the same steps of 5.
 */
const scale = sliderScale({ min: 0, max: 100, step: 5 });

/** Shows where the drum belongs. A finger pulls the level to where the laundry reaches. */
export function SnapAndDryOverlay(props: SnapAndDryOverlayProps) {
  const { isActive, title, percentage = 0, setPercentage, snapAndDryConfiguration } = props;
  const measures = snapAndDryConfiguration?.maskMesures;
  // Uses the same fallback of 0.3 as `CircleSVG`; if the two differed, the level wouldn't keep up
  // with the finger. Without measures it is 180.
  const diameter = 2 * SIZE * (measures?.radius?.x || 0.3);
  const [area, setArea] = useState<LayoutRectangle>();
  // The level at the start of a drag, kept in a shared value because worklets write and read it.
  const before = useSharedValue(0);

  const gesture = usePanGesture({
    enabled: !!setPercentage,
    // Taken once per drag, since `translationY` counts from the start of the gesture. Adding it to
    // the current level would count the same movement again and again.
    onActivate: () => {
      'worklet';
      before.set(percentage);
    },
    // Upward movement is negative, hence the minus: from 40, a pull of 36 up across a diameter of
    // 180 adds 20 and gives 60.
    onUpdate: ({ translationY }) => {
      'worklet';
      const pulled = nearestValue(scale, before.get() - (translationY / diameter) * 100);
      // Movement within one step isn't reported. `setPercentage` is an ordinary function of the
      // React Native thread, so the worklet has to schedule the call there.
      if (setPercentage && pulled !== percentage) scheduleOnRN(setPercentage, pulled);
    },
  });

  return (
    <View style={StyleSheet.absoluteFill} onLayout={({ nativeEvent }) => setArea(nativeEvent.layout)}>
      <View style={styles.mask}>
        <MaskSVG isActive={isActive} maskMesures={measures} />
      </View>
      {!!title && <TypedText style={styles.title}>{title}</TypedText>}
      {area && (
        <GestureArea gesture={gesture} touchAction="none" style={{ width: area.width, height: area.height }}>
          <Adjustable
            scale={scale}
            value={percentage}
            valueText={`${percentage} %`}
            accessibilityLabel={translate('KUV_UI.CAMERA.DRUM_LEVEL')}
            onAdjust={(adjusted) => setPercentage?.(adjusted)}
            style={StyleSheet.absoluteFill}
          >
            <CircleSVG
              isActive={isActive}
              percentageHeight={percentage}
              maskMesures={measures}
              parentLayout={{ ...area, x: 0, y: 0 }}
              containerSize={SIZE}
            />
          </Adjustable>
        </GestureArea>
      )}
    </View>
  );
}

/**
 * The mask is as large as the window, so what sticks out of the overlay is cut off; it also lets
 * touches through.
 */
const styles = StyleSheet.create({
  mask: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  title: {
    position: 'absolute',
    top: 16,
    alignSelf: 'center',
    paddingVertical: 8,
    paddingHorizontal: 16,
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: colors.whiteAlpha9,
    textAlign: 'center',
  },
});

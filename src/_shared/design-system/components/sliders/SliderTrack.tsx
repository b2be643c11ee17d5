import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { shareOnScale, type SliderScale } from '../../model/sliderScale';
import { useDesignSystem } from '../DesignSystemProvider';
import { Typography } from '../Typography';
import { Adjustable } from './Adjustable';
import { GestureArea } from './GestureArea';
import { MovesAlong } from './MovesAlong';
import { SliderFill } from './SliderFill';
import { SliderHorizontalMarker } from './SliderHorizontalMarker';
import { useTrackGesture } from './useTrackGesture';

interface SliderTrackProps {
  scale: SliderScale;
  /** One value, or the two ends of a range. */
  values: readonly number[];
  /** Called with the values while a marker moves. */
  onMove: (values: readonly number[]) => void;
  /** Called with the values when a marker is released. */
  onChange: (values: readonly number[]) => void;
  hasStepMarks?: boolean;
  /** Shows each value above its marker. */
  isNumbered?: boolean;
  /** One for each marker. */
  accessibilityLabels: readonly string[];
  /** The value as text for screen readers, where the number alone isn't clear. */
  valueText?: (value: number) => string;
  fillColor?: string;
  /** Renders custom markers. They must have the default size. */
  renderMarker?: (isPressed: boolean) => ReactNode;
}

/** No marks are shown for more steps: they would look like a second track. */
const MOST_STEPS = 40;

const plainMarker = (isPressed: boolean) => <SliderHorizontalMarker isMarkerPressed={isPressed} />;

/** A horizontal track with one or two markers that can be dragged. Scrolling the page over it moves none. */
export function SliderTrack(props: SliderTrackProps) {
  const { scale, values, onMove, onChange, hasStepMarks = false, isNumbered = false, accessibilityLabels } = props;
  const { valueText, fillColor, renderMarker = plainMarker } = props;
  const { horizontalSlider } = useDesignSystem().componentTkn;
  const thickness = horizontalSlider.kuv_comp_horizontalSlider_progress_height;
  const size =
    horizontalSlider.kuv_comp_horizontalSlider_progress_unitSize +
    2 * horizontalSlider.kuv_comp_horizontalSlider_stateLayer_padding;

  const [width, setWidth] = useState(0);
  const travel = Math.max(1, width - size);
  const [pressed, setPressed] = useState(-1);
  const shares = useSharedValue(values.map((value) => shareOnScale(scale, value)));
  const { min, max, step } = scale;

  useEffect(() => {
    // While a marker is dragged, the finger determines its position, not the props.
    if (pressed !== -1) return;
    const settled = values.map((value) => shareOnScale({ min, max, step }, value));
    shares.set(withTiming(settled, { duration: 120 }));
  }, [pressed, values, min, max, step, shares]);

  const gesture = useTrackGesture({ scale, values, shares, travel, start: size / 2, setPressed, onMove, onChange });
  const steps = hasStepMarks ? Math.round((max - min) / step) : 0;

  return (
    <GestureArea
      gesture={gesture}
      touchAction="pan-y"
      onLayout={(event) => setWidth(event.nativeEvent.layout.width)}
      style={[styles.area, { height: size }]}
    >
      {width > 0 && (
        <View
          style={[
            styles.track,
            {
              top: (size - thickness) / 2,
              left: (size - thickness) / 2,
              width: travel + thickness,
              height: thickness,
              borderRadius: thickness,
              backgroundColor: horizontalSlider.kuv_comp_horizontalSlider_progress_track,
            },
          ]}
        >
          <SliderFill
            shares={shares}
            travel={travel}
            cap={thickness / 2}
            color={fillColor ?? horizontalSlider.kuv_comp_horizontalSlider_progress_fill}
          />
          {steps <= MOST_STEPS &&
            Array.from({ length: Math.max(0, steps - 1) }, (_, index) => (
              <View
                key={index}
                style={[
                  styles.mark,
                  {
                    left: thickness / 2 + (travel * (index + 1)) / steps,
                    width: horizontalSlider.kuv_comp_horizontalSlider_stepIndicator_width,
                    height: horizontalSlider.kuv_comp_horizontalSlider_stepIndicator_height,
                    borderRadius: horizontalSlider.kuv_comp_horizontalSlider_stepIndicator_cornerRadius,
                    backgroundColor: horizontalSlider.kuv_comp_horizontalSlider_stepIndicator_color,
                  },
                ]}
              />
            ))}
        </View>
      )}
      {width > 0 &&
        values.map((value, marker) => (
          // oxlint-disable-next-line react/no-array-index-key -- the markers are the ends of the range
          <MovesAlong key={marker} shares={shares} marker={marker} travel={travel} style={styles.marker}>
            {isNumbered && (
              <View style={styles.number}>
                <Typography variant="body_sm_bold">{value}</Typography>
              </View>
            )}
            <Adjustable
              scale={{
                min: marker === 1 ? values[0]! : min,
                max: marker === 0 ? (values[1] ?? max) : max,
                step,
              }}
              value={value}
              valueText={valueText?.(value)}
              accessibilityLabel={accessibilityLabels[marker]}
              onAdjust={(adjusted) => onChange(values.with(marker, adjusted))}
              style={{ borderRadius: size }}
            >
              {renderMarker(pressed === marker)}
            </Adjustable>
          </MovesAlong>
        ))}
    </GestureArea>
  );
}

const styles = StyleSheet.create({
  area: { width: '100%' },
  track: { position: 'absolute', overflow: 'hidden' },
  mark: { position: 'absolute' },
  marker: { position: 'absolute' },
  number: { position: 'absolute', bottom: '100%', left: 0, right: 0, alignItems: 'center' },
});

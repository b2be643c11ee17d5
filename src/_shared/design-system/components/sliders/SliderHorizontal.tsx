import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/app/core/translate';
import { nearestValue, sliderScale } from '../../model/sliderScale';
import { useDesignSystem } from '../DesignSystemProvider';
import { Typography } from '../Typography';
import { useFont } from '../useFont';
import { SliderRangeFields } from './SliderRangeFields';
import { SliderTrack } from './SliderTrack';

export interface SliderHorizontalProps {
  min: number;
  max: number;
  /** The step size. By default 1 for a discrete slider, and a hundredth of the range for a continuous one. */
  step?: number;
  /** One value, or the two ends of a range. When a single value changes, the slider moves there. */
  initialValues?: readonly number[];
  /** Called with the chosen value, or with both ends of the range, once the marker is released. */
  onChange?: (value: number, end?: number) => void;
  /** "numbered" also shows the values. */
  type?: 'numbered' | 'plain';
  /** "discrete" marks the steps. */
  variant?: 'continuous' | 'discrete';
  /** Adds a white background. */
  withDefaultBackground?: boolean;
  accessibilityLabel?: string;
}

/** A slider with one marker, or with two for a range. */
export function SliderHorizontal(props: SliderHorizontalProps) {
  const { onChange, type = 'plain', variant = 'continuous', withDefaultBackground = false, accessibilityLabel } = props;
  const { componentTkn } = useDesignSystem();
  const { horizontalSlider } = componentTkn;
  const isDiscrete = variant === 'discrete';
  const scale = sliderScale({ ...props, step: props.step ?? (isDiscrete ? 1 : (props.max - props.min) / 100) });

  const [chosen, setChosen] = useState(props.initialValues ?? [props.min]);
  // A caller may round the ends of a range.
  const given = props.initialValues?.length === 1 ? props.initialValues[0] : undefined;
  const [followed, setFollowed] = useState(given);
  if (!Object.is(followed, given)) {
    setFollowed(given);
    if (given !== undefined) setChosen([given]);
  }
  const sound = chosen.length > 0 ? chosen.slice(0, 2).map((value) => nearestValue(scale, value)) : [scale.min];
  const values = [...sound].sort((a, b) => a - b);
  const isRange = values.length > 1;

  const change = (changed: readonly number[]) => {
    setChosen(changed);
    onChange?.(changed[0]!, changed[1]);
  };

  const halo = horizontalSlider.kuv_comp_horizontalSlider_stateLayer_padding;
  const { lineHeight: numberHeight } = useFont({ variant: 'body_sm_bold' });
  const padding = horizontalSlider.kuv_comp_horizontalSlider_continuous_padding;
  const ends = [translate('DS.GENERAL.MIN'), translate('DS.GENERAL.MAX')];
  const name = accessibilityLabel ?? translate('DS.ACCESSIBILITY.VALUE');

  return (
    <View
      style={[
        styles.slider,
        {
          // Always left to right, since touch positions are measured from the left.
          direction: 'ltr',
          // The marker's halo takes up a part of the gap.
          gap: horizontalSlider.kuv_comp_horizontalSlider_progress_gap - halo,
          borderRadius: horizontalSlider.kuv_comp_horizontalSlider_cornerRadius,
        },
        withDefaultBackground && {
          backgroundColor: componentTkn.item.kuv_comp_item_backgroundColor,
          paddingVertical: isDiscrete ? horizontalSlider.kuv_comp_horizontalSlider_discrete_innerY : padding,
          paddingHorizontal: isDiscrete ? horizontalSlider.kuv_comp_horizontalSlider_discrete_innerX : padding,
        },
      ]}
    >
      {type === 'numbered' && !isRange && <View style={{ height: numberHeight - halo }} />}
      <SliderTrack
        scale={scale}
        values={values}
        onMove={setChosen}
        onChange={change}
        hasStepMarks={isDiscrete}
        isNumbered={type === 'numbered' && !isRange}
        accessibilityLabels={isRange ? ends.map((end) => `${accessibilityLabel ?? ''} ${end}`.trim()) : [name]}
      />
      {type === 'numbered' &&
        (isRange ? (
          <SliderRangeFields
            values={values}
            bounds={{ min: [scale.min, values[1]!], max: [values[0]!, scale.max] }}
            onType={(end, value) => change(values.with(end === 'min' ? 0 : 1, nearestValue(scale, value)))}
          />
        ) : (
          <View style={styles.ends}>
            <Typography variant="body_sm_regular">{scale.min}</Typography>
            <Typography variant="body_sm_regular">{scale.max}</Typography>
          </View>
        ))}
    </View>
  );
}

SliderHorizontal.displayName = 'Slider.Horizontal';

const styles = StyleSheet.create({
  slider: { width: '100%' },
  ends: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 12 },
});

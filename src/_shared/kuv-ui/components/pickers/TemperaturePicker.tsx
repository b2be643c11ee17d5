/*
 * Builds a list of temperatures and hands it to `NumberPicker`, together with the limits, the unit
 * and the callback. The list comes from `temperatures` if that has entries, otherwise from the
 * range and its increment. The limits are passed on in both cases.
 */
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { translate } from '@/app/core/translate';
import { calcIncrementedNumbersSlotMachineData, formatNumbersSlotMachineData } from './model/slotMachineData';
import { NumberPicker } from './NumberPicker';

interface TemperaturePickerProps {
  initialTemperature?: number;
  setTemperature: (temperature: number) => void;
  minTemperature: number;
  maxTemperature: number;
  increment?: number;
  /** The values to choose from, in place of the range. */
  temperatures?: readonly (number | string)[];
  typeDegrees?: string;
  showDegreesLabel?: boolean;
  /** Marks the temperature as that of the probe. */
  isProbe?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Picks a temperature, also one below zero. */
export const TemperaturePicker = memo(function TemperaturePicker(props: TemperaturePickerProps) {
  const { minTemperature: min, maxTemperature: max, increment = 1, temperatures = [], typeDegrees } = props;
  // The length is tested before the filter: ['60', 'x'] leaves 60 alone, and ['x'] leaves no
  // numbers at all rather than falling back to the range.
  const data =
    temperatures.length > 0
      ? formatNumbersSlotMachineData(temperatures.map(Number).filter(Number.isFinite))
      : calcIncrementedNumbersSlotMachineData(min, max, increment, true);
  return (
    <NumberPicker
      data={data}
      initial={props.initialTemperature}
      min={min}
      max={max}
      report={props.setTemperature}
      unit={typeDegrees}
      showUnit={props.showDegreesLabel}
      isProbe={props.isProbe}
      accessibilityLabel={translate('GLOBALS.GENERAL.TEMPERATURE')}
      style={props.style}
    />
  );
});

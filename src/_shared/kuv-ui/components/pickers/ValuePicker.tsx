/*
 * Turns a range of humidities into a list and leaves the choosing and reporting to `NumberPicker`,
 * which gets the same limits as the list. The list is built anew at each render of this component,
 * which `memo` skips while the props stay the same.
 */
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { translate } from '@/app/core/translate';
import { calcIncrementedNumbersSlotMachineData } from './model/slotMachineData';
import { NumberPicker } from './NumberPicker';

interface ValuePickerProps {
  initialHumidity?: number;
  setHumidity: (humidity: number) => void;
  minHumidity: number;
  maxHumidity: number;
  increment?: number;
  typeDegrees?: string;
  showDegreesLabel?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Picks a humidity. */
export const ValuePicker = memo(function ValuePicker(props: ValuePickerProps) {
  // The default step applies when none is given; a 0 would be passed on as it is.
  const { minHumidity, maxHumidity, increment = 1 } = props;
  return (
    <NumberPicker
      data={calcIncrementedNumbersSlotMachineData(minHumidity, maxHumidity, increment)}
      initial={props.initialHumidity}
      min={minHumidity}
      max={maxHumidity}
      report={props.setHumidity}
      unit={props.typeDegrees}
      showUnit={props.showDegreesLabel}
      accessibilityLabel={translate('KUV_UI.PICKER.HUMIDITY')}
      style={props.style}
    />
  );
});

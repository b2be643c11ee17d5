import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { placeInData } from './model/slotMachineData';
import type { WheelItem } from './model/WheelItem';
import { SlotMachine } from './SlotMachine';

interface NumberPickerProps {
  data: readonly WheelItem[];
  /** The initial value. Outside the range it becomes the lowest value. */
  initial: number | undefined;
  min: number;
  max: number;
  /** Called with the initial value at once, and after every change. */
  report: (value: number) => void;
  unit?: string;
  showUnit?: boolean;
  isProbe?: boolean;
  accessibilityLabel: string;
  style?: StyleProp<ViewStyle>;
}

/** Picks one number. An uncontrolled component. */
export function NumberPicker(props: NumberPickerProps) {
  const { data, initial, min, max, report, unit, showUnit = true, isProbe, accessibilityLabel, style } = props;
  const [chosen, setChosen] = useState(() =>
    typeof initial === 'number' && initial >= min && initial <= max ? initial : min,
  );
  // Only values that the wheel offers are reported.
  const value = data[placeInData(data, chosen)]?.value;
  useEffect(() => {
    if (value !== undefined) report(value);
  }, [value, report]);
  return (
    <SlotMachine
      data={data}
      initialValue={value}
      setValue={setChosen}
      text={unit}
      showDegreesLabel={showUnit}
      isProbe={isProbe}
      accessibilityLabel={accessibilityLabel}
      style={style}
    />
  );
}

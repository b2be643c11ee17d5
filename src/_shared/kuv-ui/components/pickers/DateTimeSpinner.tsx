import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { DateWheels } from './DateWheels';
import { dayLimits, localDay, possibleDay } from './model/dateColumns';
import type { SpinnerVariant } from './model/SpinnerVariant';

interface DateTimeSpinnerProps {
  variant: SpinnerVariant;
  startYear: number;
  endYear: number;
  /** The last day that can be chosen, where that isn't the end of the last year. */
  endDate?: Date;
  selectedDate: Date;
  onDateChange: (date: Date) => void;
  withAbbreviatedYear?: boolean;
  withAbbreviatedMonths?: boolean;
  styleContainerDateSpinner?: StyleProp<ViewStyle>;
  /** Its size is that of the chosen texts. */
  spinnerTextStyle?: StyleProp<TextStyle>;
}

/** Picks a day. A controlled component. */
export function DateTimeSpinner(props: DateTimeSpinnerProps) {
  const { startYear, endYear, endDate, selectedDate, onDateChange, withAbbreviatedYear, withAbbreviatedMonths } = props;
  const limits = dayLimits(localDay(selectedDate), {
    minYear: startYear,
    maxYear: endYear,
    latestDay: endDate && localDay(endDate),
  });
  const { fontSize = 28 } = StyleSheet.flatten(props.spinnerTextStyle) ?? {};
  return (
    <DateWheels
      chosen={possibleDay(localDay(selectedDate), limits)}
      limits={limits}
      onChange={({ year, month, day }) => onDateChange(new Date(year, month, day))}
      hasLongMonths={!withAbbreviatedMonths}
      hasShortYears={withAbbreviatedYear}
      textSizes={{ chosen: fontSize, other: Math.round(fontSize * 0.75) }}
      style={props.styleContainerDateSpinner}
    />
  );
}

/*
 * Shows a calendar day as three wheels and turns the movement of one wheel into a whole new day.
 * The items on the wheels are worked out from the chosen day and the limits. The chosen day
 * belongs to the parent, so a turn lasts only if onChange leads to a new prop.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { translate } from '@/app/core/translate';
import { dateColumns, possibleDay, type CalendarDay, type DayLimits } from './model/dateColumns';
import type { WheelItem } from './model/WheelItem';
import { useTurnStart } from './useTurnStart';
import { Wheel } from './Wheel';
import type { WheelTextSizes } from './WheelRow';

interface DateWheelsProps {
  chosen: CalendarDay;
  limits: DayLimits;
  /** Called with a valid day within the limits. */
  onChange: (day: CalendarDay) => void;
  textSizes?: WheelTextSizes;
  hasLongMonths?: boolean;
  hasShortYears?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * The wheels appear in this order, and each part is also the key of its field in CalendarDay.
 */
const parts = [
  { part: 'day', name: 'KUV_UI.PICKER.DAY' },
  { part: 'month', name: 'KUV_UI.PICKER.MONTH' },
  { part: 'year', name: 'KUV_UI.PICKER.YEAR' },
] as const;

/** The wheels for day, month and year. */
export function DateWheels(props: DateWheelsProps) {
  const { chosen, limits, onChange, textSizes, hasLongMonths = false, hasShortYears = false, style } = props;
  const { days, months, years } = dateColumns(chosen, limits);
  // Only the labels change, not the values: a year labelled 2028 is shown as 28 and keeps 2028 as
  // its spoken text.
  const data = {
    day: days,
    month: hasLongMonths ? months.map((month) => ({ ...month, label: month.spoken ?? month.label })) : months,
    year: hasShortYears ? years.map((year) => ({ ...year, label: year.label.slice(-2), spoken: year.label })) : years,
  };
  // Changing one part alone can give a day that doesn't exist. From 31 March 2028, month 1 (months
  // count from 0) makes 31 February, so possibleDay has to correct the result before it's
  // reported.
  const turned = (day: CalendarDay, part: keyof CalendarDay, value: number) =>
    possibleDay({ ...day, [part]: value }, limits);
  // A new day is built on startOf(part), not directly on chosen. The callback tells what an
  // earlier day becomes when this part takes its present value.
  const startOf = useTurnStart(chosen, (earlier, part: keyof CalendarDay) => turned(earlier, part, chosen[part]));
  return (
    <View style={[styles.row, style]}>
      {parts.map(({ part, name }) => (
        <Wheel
          key={part}
          accessibilityLabel={translate(name)}
          data={data[part]}
          value={chosen[part]}
          onChange={(value) => onChange(turned(startOf(part), part, value))}
          textSizes={textSizes}
          style={{ flexBasis: 0, flexGrow: longestOf(data[part]) + 1 }}
        />
      ))}
    </View>
  );
}

/**
 * The wheels share this row by their longest label plus one: year labels of four characters give a
 * share of 5, shortened ones 3.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row' } });

/** The width of each wheel depends on its longest text. */
const longestOf = (items: readonly WheelItem[]) => Math.max(1, ...items.map(({ label }) => label.length));

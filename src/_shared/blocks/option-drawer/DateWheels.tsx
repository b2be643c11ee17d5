/*
 * Shows a day as three wheels side by side and reports each turn as a whole day. The value is
 * split into numbers, and the options of the wheels are computed from these, so turning one wheel
 * can change what the others offer. The parent has to pass the reported day back as `value`.
 */
import { StyleSheet, View } from 'react-native';
import { useTurnStart } from '@/_shared/kuv-ui/components/pickers/useTurnStart';
import { dateText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { dateColumns, partsOfDay, turnedDay, type DayBounds, type DayParts } from './model/dateColumns';
import { NumberWheel } from './NumberWheel';

interface DateWheelsProps extends DayBounds {
  /** "YYYY-MM-DD". */
  value: string;
  onChange: (day: string) => void;
}

const monthName = (month: number) => dateText(new Date(2024, month, 15), { month: 'short' });

const wheels = [
  { name: 'day', key: 'KUV_UI.PICKER.DAY', labelOf: String },
  { name: 'month', key: 'KUV_UI.PICKER.MONTH', labelOf: monthName },
  { name: 'year', key: 'KUV_UI.PICKER.YEAR', labelOf: String },
] as const;

/** Offers only days that exist and lie within the bounds. */
export function DateWheels({ value, onChange, ...bounds }: DateWheelsProps) {
  const parts = partsOfDay(value);
  const columns = dateColumns(parts, bounds);
  // The day and month come from an earlier day, but the year from the shown one. If 2026-12-31 is
  // the earlier day and the wheels already show January 2027, turning on to December leads to
  // 2027-12-31 and not back to 2026.
  const turned = (day: string, name: keyof DayParts, number: number) =>
    turnedDay({ ...partsOfDay(day), year: parts.year }, name, number, bounds);
  const startOf = useTurnStart(value, (earlier, name: keyof DayParts) => turned(earlier, name, parts[name]));
  return (
    <View style={styles.row}>
      {wheels.map(({ name, key, labelOf }) => (
        <NumberWheel
          key={name}
          accessibilityLabel={translate(key)}
          data={columns[name].map((number) => ({ value: number, label: labelOf(number) }))}
          value={parts[name]}
          onChange={(number) => onChange(turned(startOf(name), name, number))}
          style={styles.wheel}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, wheel: { flex: 1 } });

import { pickedBy, type Columns } from './wheelPickerRules';
import type { WheelPickerProps } from './WheelPickerProps';

const finished = {
  date: /^\d{1,2}\D\d{1,2}\D\d{4}$/,
  time: /^\d{1,2}\D\d\d$/,
  duration: /^\d+\D\d\d$/,
  single: /^-?\d+([.,]\d+)?$/,
};

/** Parses a typed text into the wheels' values; undefined while it's incomplete or not among the offered values. */
export function columnsOfText(props: WheelPickerProps, typed: string, present: Columns): Columns | undefined {
  const text = typed.trim();
  const { type, options } = props;
  if (!finished[type].test(text)) return undefined;
  const numbers = type === 'single' ? [Number(text.replace(',', '.'))] : text.split(/\D/).map(Number);
  const [first = NaN, second = NaN, third = NaN] = numbers;

  let columns = [first, second];
  if (type === 'date') columns = [first, second - 1, third];
  if (type === 'duration' && props.numColumn === 3) columns = [first, second, 0];
  if (type === 'time' && options?.use12Format) {
    // On a 12-hour clock, hours from 1 to 12 don't change am/pm.
    const isWhole = first === 0 || first > 12;
    columns = [first % 12 || 12, second, isWhole ? Number(first > 12) : (present[2] ?? 0)];
  }
  const { columns: offered } = pickedBy(props, columns);
  return offered.every((value, column) => value === columns[column]) ? offered : undefined;
}

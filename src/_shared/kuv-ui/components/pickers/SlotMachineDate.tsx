/*
 * Lets a day be chosen on wheels and reports it as text. The state keeps the day that was asked
 * for, while the limits and the day shown are worked out from it at each render. An effect then
 * reports the result, so a day is reported on mount, before anything is touched.
 */
import { memo, useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { DateWheels } from './DateWheels';
import { calendarDay, dateTextOf, dayLimits, localDay, possibleDay } from './model/dateColumns';
import { smallWheelTexts } from './smallWheelTexts';

interface SlotMachineDateProps {
  initialSelectedDate?: string;
  /** Called with midnight in UTC, as ISO 8601: at once, and after every change. */
  setSelectedDate: (date: string) => void;
  minYear?: number;
  maxYear?: number;
  /** Nothing before today. */
  onlyAvailableDates?: boolean;
  /** Shares its row with another picker. */
  smallContainer?: boolean;
  style?: StyleProp<ViewStyle>;
}

const dateTexts = { chosen: 32, other: 24 };

/** Picks a day. */
export const SlotMachineDate = memo(function SlotMachineDate(props: SlotMachineDateProps) {
  const { initialSelectedDate, setSelectedDate, smallContainer, style, ...range } = props;
  // Fixed at mount, so the limits don't shift if midnight passes while the picker is open.
  const [today] = useState(() => localDay(new Date()));
  const limits = dayLimits(today, range);
  const [wanted, setWanted] = useState(() => calendarDay(initialSelectedDate) ?? today);
  const chosen = possibleDay(wanted, limits);
  const date = dateTextOf(chosen);
  // Depends on the text, so a render with the same date reports nothing, but a new
  // `setSelectedDate` function gets the date again.
  useEffect(() => setSelectedDate(date), [date, setSelectedDate]);
  return (
    <DateWheels
      chosen={chosen}
      limits={limits}
      onChange={setWanted}
      textSizes={smallContainer ? smallWheelTexts : dateTexts}
      style={style}
    />
  );
});

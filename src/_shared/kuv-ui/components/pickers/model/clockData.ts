/*
 * Supplies the lists for the hour and minute wheels. Hour values run from 0 to 23 on both clocks;
 * just the labels differ.
 */
import { translate } from '@/app/core/translate';
import { twoDigits } from '@/app/core/dates';
import { formatNumbersSlotMachineData, generate12HLabel } from './slotMachineData';
import type { WheelItem } from './WheelItem';

const upTo = (count: number) => Array.from({ length: count }, (_, index) => index);

export const minutesOfHour = formatNumbersSlotMachineData(upTo(60));

/** The hours of a day. A clock of twelve hours goes round twice. */
export const hoursOfDay = (isClockOf12: boolean): WheelItem[] =>
  isClockOf12
    ? upTo(24).map((value) => {
        // Hours 7 and 19 share the label 07, so the spoken text adds the half of the day.
        const hour = generate12HLabel(value);
        const half = translate(value < 12 ? 'KUV_UI.PICKER.AM' : 'KUV_UI.PICKER.PM');
        return { value, label: twoDigits(hour), spoken: `${hour} ${half}` };
      })
    : formatNumbersSlotMachineData(upTo(24));

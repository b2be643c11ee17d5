import { dateText, isoDay, timeText, type Moment } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { capitalizeFirstLetter } from '@/app/frame/utils/model/valueUtils';
import type { AirConditionerSchedule, GroupSchedule } from '@/services/model/records/schedules';
import { atTime } from './firings';

export const SMART_TARIFF = 'smartTariff';

/** Formats "HH:mm" for the phone's locale. */
export const formatTimeString = (time: string | null | undefined) => timeText(time ?? '');

const nearDays = [
  [0, 'GLOBALS.GENERAL.TODAY'],
  [1, 'GLOBALS.GENERAL.TOMORROW'],
  [-1, 'GLOBALS.GENERAL.YESTERDAY'],
] as const;

/** "Today", "Tomorrow", "Yesterday", else the name of the weekday. It begins a text. */
export function getDayString(date: Moment, today: Moment): string {
  const near = nearDays.find(([daysLater]) => isoDay(atTime(today, '12:00', daysLater)) === isoDay(date));
  return near ? translate(near[1]) : capitalizeFirstLetter(dateText(date, { weekday: 'long' }));
}

export const isSmartTariffSchedule = (setupStart: AirConditionerSchedule['setupStart']) =>
  setupStart?.ancillaryParameters?.schedulingType === SMART_TARIFF;

/** In older records the id is only part of the sort key. */
export const groupScheduleId = ({ id, SK }: GroupSchedule) => id ?? SK?.split('#')[3];

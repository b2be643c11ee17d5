import { dateOf, dateText, isoDay, minutesOfTime, timeOfDay, timeText, weekdayOf, type Moment } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import type { AirConditionerSchedule, GroupSchedule } from '@/services/model/records/schedules';
import { atTime, extractNextSchedule, getNextPrActivation } from './firings';
import { EnumFrequency } from './frequency';
import type { Timed } from './Timed';

export const SMART_TARIFF = 'smartTariff';

/** "HH:mm" as the phone's clock says it. */
export const formatTimeString = (time: string | null | undefined) => timeText(time ?? '');

/** "3 Mar"; empty for what is no date. */
const shortDay = (moment: Moment | null | undefined, day: 'numeric' | '2-digit' = 'numeric') =>
  dateText(moment ?? undefined, { day, month: 'short' });

const nearDays = [
  [0, 'GLOBALS.GENERAL.TODAY'],
  [1, 'GLOBALS.GENERAL.TOMORROW'],
  [-1, 'GLOBALS.GENERAL.YESTERDAY'],
] as const;

/** "Today", "Tomorrow", "Yesterday", else the name of the weekday. */
export function getDayString(date: Moment, now = new Date()): string {
  const near = nearDays.find(([daysLater]) => isoDay(atTime(now, '12:00', daysLater)) === isoDay(date));
  return near ? translate(near[1]) : dateText(date, { weekday: 'long' });
}

export const isSmartTariffSchedule = (setupStart: AirConditionerSchedule['setupStart']) =>
  setupStart?.ancillaryParameters?.schedulingType === SMART_TARIFF;

/** What the row of an air conditioner's schedule shows. A range has no next activation. */
export function getScheduledItemData({ item }: { item: AirConditionerSchedule }, now = new Date()) {
  const { start, end, dateISOstart, dateISOend, frequency } = item;
  const isRange = !!dateISOstart && !!dateISOend;
  const first = dateISOstart || dateISOend;
  return {
    command: item,
    nextPrActivation: isRange || !first ? undefined : getNextPrActivation(dateOf(first), frequency, now),
    correctTime: isRange
      ? `${formatTimeString(start)} - ${formatTimeString(end)}`
      : formatTimeString(start || end).replace(/^\d:/, '0$&'),
    fromDate: dateISOstart ? shortDay(dateISOstart) : undefined,
    isSmartTariff: isSmartTariffSchedule(item.setupStart),
  };
}

/** Older records have it only in their sort key. */
export const groupScheduleId = ({ id, SK }: GroupSchedule) => id ?? SK?.split('#')[3];

export function getGroupItemData({ item }: { item: GroupSchedule }, now = new Date()) {
  const { start = '', days, dateISOstart, dateISO, frequency } = item;
  const isStillToday =
    (frequency === EnumFrequency.WEEKLY || frequency === EnumFrequency.EVERYDAY) &&
    days?.includes(weekdayOf(now)) &&
    minutesOfTime(start) > minutesOfTime(timeOfDay(now));
  return {
    command: item,
    commandId: groupScheduleId(item),
    fromDate: shortDay(isStillToday ? now : dateISOstart || dateISO),
    prActivation: isStillToday ? now : getNextPrActivation(dateOf(dateISOstart ?? undefined), frequency, now),
  };
}

/** An appliance's energy options, as far as its row tells of them. */
export interface SmartGridSchedule extends Timed {
  programName?: string;
  startAfter?: string;
  startBefore?: string;
  isEnabledEcoScheduleCommand?: boolean;
  scheduledCommand?: Pick<Timed, 'startDate' | 'frequency' | 'time'> & { scheduledProgram?: string };
}

/** A window that ends no later than it starts ends tomorrow, and so does the whole day. */
function windowText(start: string, givenEnd: string, now: Date) {
  const end = start === '00:00' && givenEnd === '23:59' ? '00:00' : givenEnd;
  if (end > start) return translate('OV.HEADER_STATUS.START_END', { start, end });
  const [today, tomorrow] = [0, 1].map((daysLater) => shortDay(atTime(now, '12:00', daysLater), '2-digit'));
  return `${today}, ${start.slice(0, 2)} - ${tomorrow}, ${end.slice(0, 2)}`;
}

export function getSmartGridScheduleData<Options extends SmartGridSchedule>(options: Options, now = new Date()) {
  const { programName, startAfter, startBefore, isEnabledEcoScheduleCommand: isActive, scheduledCommand } = options;
  const command = {
    scheduledProgram: programName || scheduledCommand?.scheduledProgram,
    start: startAfter,
    end: startBefore,
    isActive,
    isSmartSolar: true,
    ...options,
  };
  const frequency = options.frequency || scheduledCommand?.frequency;
  const start = startAfter || scheduledCommand?.time?.startTime || '00:00';
  const end = startBefore || scheduledCommand?.time?.endTime;
  if (end && (frequency === EnumFrequency.DAILY || frequency === EnumFrequency.ONCE))
    return { command, correctTime: windowText(start, end, now) };

  const firing = extractNextSchedule([{ ...command, isActive }], 'AC', now);
  if (firing) return { command, correctTime: `${shortDay(firing)}, ${timeOfDay(firing)}` };
  const first = dateOf(options.dateISOstart || scheduledCommand?.startDate);
  const day = shortDay(getNextPrActivation(first, frequency, now));
  return { command, correctTime: (day && `${day}, `) + timeText(start) };
}

import { minutesOfTime, weekdayOf, WEEKDAYS } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { checkACExtraParams, mapAcExtraParam } from '@/appliances/analytics/model/applianceProperties';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { SendCommandChannel, SendCommandOrigin } from '@/appliances/model/CommandPayload';
import { mapAncillaries } from '@/appliances/model/commandValues';
import type { AirConditionerSchedule, GroupSchedule } from '@/services/model/records/schedules';
import { windowAhead } from '../smart-energy/model/startWindow';
import { isProgramNameUV } from './acPrograms';
import { atTime, getIsoDate, nextTimeOfDay } from './firings';
import { EnumFrequency, getFrequency, isDaily, isOnce } from './frequency';
import { homeClock } from './homeClock';
import { SMART_TARIFF } from './scheduleRows';
import type { SchedulingInfo } from './schedulingInfo';
import { isSwitchedOn } from './Timed';

/** The program that will run: for a UV program, its type. */
export const programOfForm = ({ programName, programUVType }: SchedulingInfo) =>
  (isProgramNameUV(programName) && programUVType) || programName;

/** Completes the form of a new or edited schedule by mutating it. */
export function getAcInitialPayload(
  form: SchedulingInfo,
  programs: ApplianceCommands['startProgram'],
  isSmartTariff = false,
): SchedulingInfo {
  form.programName = programOfForm(form);
  const program = programs?.[form.programName];
  if (program?.ancillaryParameters) form.acAncillaryParameters = mapAncillaries(program.ancillaryParameters);
  // An edited schedule keeps its values while the programs are missing.
  if (!program) form.acAncillaryParameters ??= form.setupStart?.ancillaryParameters;
  if (isSmartTariff) form.acAncillaryParameters = { ...form.acAncillaryParameters, schedulingType: SMART_TARIFF };
  return form;
}

export const getAcPayloadOnEdit = (
  form: SchedulingInfo,
  { id, groupId, maintenance, isActive }: Pick<GroupSchedule, 'id' | 'groupId' | 'maintenance' | 'isActive'>,
  now = new Date(),
) => ({
  ...form,
  setupStart: { ...form.setupStart, parameters: form.aCOptions },
  startDate: nextTimeOfDay(form.time.startTime || '00:00', now).toISOString(),
  id,
  groupId,
  maintenance,
  isActive,
});

type FormTimes = Pick<SchedulingInfo, 'frequency' | 'days' | 'date' | 'time' | 'timezoneOffset'>;

/** When a schedule first runs, and how it repeats. The end is after the start, so it may be on the next day. */
export function timesOfForm({ frequency: given, days, date, time, timezoneOffset }: FormTimes, now = new Date()) {
  const clock = homeClock(timezoneOffset, now);
  const frequency = getFrequency(given) ?? EnumFrequency.ONCE;
  const { startTime: start, endTime: end = '' } = time;
  const isWeekly = frequency === EnumFrequency.WEEKLY && days.length > 0;
  const isDated = date !== '' && !isWeekly && !isDaily(frequency);
  const first = isDated
    ? atTime(date, start)
    : new Date(getIsoDate(start, frequency, isWeekly ? days : [], clock.read(now)));
  const repeatedOn = isDaily(frequency) ? WEEKDAYS : isWeekly ? days : [];
  const last = end && atTime(first, end, minutesOfTime(end) > minutesOfTime(start) ? 0 : 1);
  return {
    frequency,
    days: isOnce(frequency) ? [weekdayOf(first)] : repeatedOn,
    start,
    dateISOstart: clock.momentOf(first).toISOString(),
    end: end || null,
    dateISOend: last ? clock.momentOf(last).toISOString() : null,
  };
}

/** The form may hold the values of a unit that is off, but a schedule switches it on. */
const startValues = ({ aCOptions }: SchedulingInfo) => ({ ...aCOptions, onOffStatus: '1' });

/** The values of a start. A program may list its power as a choice that is off by default. */
export const switchingOn = <Values extends object>(parameters: Values): Values =>
  'onOffStatus' in parameters ? { ...parameters, onOffStatus: '1' } : parameters;

/** Converts a form to the record that the scheduling service stores. */
export const acScheduleOfForm = (
  form: SchedulingInfo & Pick<AirConditionerSchedule, 'id' | 'maintenance' | 'isActive'>,
  now = new Date(),
): AirConditionerSchedule => ({
  id: form.id,
  scheduledProgram: form.programName,
  setupStart: {
    ...form.setupStart,
    parameters: startValues(form),
    attributes: {
      channel: SendCommandChannel.MobileApp,
      origin: form.favouriteName ? SendCommandOrigin.FavoriteProgram : SendCommandOrigin.StandardProgram,
      prStr: translate(form.programName),
    },
    ancillaryParameters: form.acAncillaryParameters,
    favouriteName: form.favouriteName,
  },
  ...timesOfForm(form, now),
  timezoneOffset: form.timezoneOffset,
  maintenance: form.maintenance ?? false,
  isActive: form.isActive ?? true,
});

export const groupScheduleOfForm = (form: SchedulingInfo, groupId: string, now = new Date()) => ({
  groupId,
  command: { ...startValues(form), programName: programOfForm(form) },
  ...timesOfForm(form, now),
  isActive: true,
  timezoneOffset: form.timezoneOffset,
});

/** A one-time schedule whose date has passed gets the next possible date when it's switched on again. */
export function switched<Schedule extends AirConditionerSchedule>(
  schedule: Schedule,
  isActive: boolean,
  now = new Date(),
) {
  const { frequency = '', start = '', end, dateISOstart, timezoneOffset } = schedule;
  const isOver = isActive && isOnce(frequency) && Date.parse(dateISOstart ?? '') <= now.getTime();
  const time = { startTime: start, endTime: end ?? '' };
  return {
    ...schedule,
    ...(isOver && timesOfForm({ frequency, days: [], date: '', time, timezoneOffset }, now)),
    isActive,
  };
}

/** Whether a schedule that repeats on weekdays has its appliance running now: without an end, for a day at most. */
function isUnderWay({ start, end, days, dateISOstart, timezoneOffset }: AirConditionerSchedule, now: Date) {
  if (!start || !days?.length || !(Date.parse(dateISOstart ?? '') <= now.getTime())) return false;
  const there = homeClock(timezoneOffset, now).read(now);
  return windowAhead({ start, end: end || start }, there, days.map(Number)).opening <= there;
}

/**
 * A stored schedule with the changes of its form, whose dates are those of the next run. While the present one is under
 * way they stay on the first day, or nothing would end it.
 */
export function withChanges<Schedule extends AirConditionerSchedule>(
  stored: Schedule,
  changes: Schedule,
  now = new Date(),
): Schedule {
  const edited = { ...stored, ...changes };
  const { start, end, days, frequency = '' } = edited;
  if (!changes.dateISOstart || !start || !end || !days?.length || isOnce(frequency)) return edited;
  if (!isSwitchedOn(stored) || !isUnderWay(stored, now)) return edited;
  const clock = homeClock(edited.timezoneOffset, now);
  const onFirstDay = (time: string, daysLater = 0) =>
    clock.momentOf(atTime(clock.read(new Date(stored.dateISOstart!)), time, daysLater)).toISOString();
  const nights = minutesOfTime(end) > minutesOfTime(start) ? 0 : 1;
  return { ...edited, dateISOstart: onFirstDay(start), dateISOend: onFirstDay(end, nights) };
}

type Options = Readonly<Record<string, unknown>> | undefined;

/** The options of a scheduled program in the format of tracking events. */
export function additionalParametersForTrackEvent(options: Options, extraOptions?: Options) {
  const told = (value: unknown) => (value ? mapAcExtraParam(value) : undefined);
  return checkACExtraParams({
    nightMode: told(options?.silentSleepStatus),
    quickMode: told(options?.rapidMode),
    silentMode: told(options?.muteStatus),
    ecoMode: told(extraOptions?.ecoMode),
  });
}

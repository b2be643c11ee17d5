/*
 * Translates between a stored plan and the scheduling form, and derives from the form which days a
 * plan repeats on, how its hours and days read, and whether it can be saved. A time range passes
 * through withWindow, so that the option, the time frame and the plain start and end agree.
 * repeatedOn is the one place that decides whether a plan repeats; the repeat text, the check
 * before saving and the stored command go by it.
 */
import { isoDay, WEEKDAYS, weekdaysText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import { textsOf } from '@/programs/engine/model/values';
import type { SmartGridOptions } from '@/services/configuration/model/Configuration';
import { isRecord } from '@/services/model/shape';
import { isProgramNameUV } from '../../model/acPrograms';
import { getSubtitleTimeRange } from '../../model/formTexts';
import { EnumFrequency, getFrequency, isDaily } from '../../model/frequency';
import { homeClock } from '../../model/homeClock';
import { emptySchedulingInfo, type SchedulingInfo } from '../../model/schedulingInfo';
import { ALL_DAY, isAllDay, windowAhead, windowOf, type StartWindow } from './startWindow';
import { OptionsSelection } from './vocabulary';

/** The form's fields for a time range. */
export const withWindow = (window: StartWindow) => ({
  optionSelected: isAllDay(window) ? OptionsSelection.ALL_DAY : OptionsSelection.MANUAL,
  timeSmartGrid: { allDay: isAllDay(window), timeFrame: window },
  time: { startTime: window.start, endTime: window.end },
});

export const windowOfForm = (form: Pick<SchedulingInfo, 'timeSmartGrid'>) => form.timeSmartGrid?.timeFrame ?? ALL_DAY;

/** All day, and only today. */
export const newPlanForm = (chosen: Partial<SchedulingInfo> = {}): SchedulingInfo => ({
  ...emptySchedulingInfo(new Date()),
  ...chosen,
  ...withWindow(ALL_DAY),
  frequency: EnumFrequency.ONCE,
  days: [],
});

/**
 * Stored parameters may be missing or of another shape; these become an empty object, which can be
 * spread and read without a check.
 */
const textsIn = (values: unknown) => (isRecord(values) ? textsOf(values) : {});

/** Converts a stored plan to a form. */
export function formOfPlan(options: SmartGridOptions): SchedulingInfo {
  // The defaults let a plan without a command open as a form: its program then comes from the
  // options, and it has no days.
  const {
    scheduledProgram = options.programName ?? '',
    setupStart,
    frequency,
    days = [],
    timezoneOffset,
  } = options.scheduledCommand ?? {};
  const empty = emptySchedulingInfo(new Date());
  const aCOptions = textsIn(setupStart?.parameters);
  const times = withWindow(windowOf(options));
  // Later members win over the empty form. The stored time frame replaces the one in times, while
  // allDay stays as withWindow derived it from windowOf. A tempSel of "24" gives 24; a missing one
  // gives NaN and so 0.
  return {
    ...empty,
    ...times,
    timeSmartGrid: { ...times.timeSmartGrid, timeFrame: options.timeSmartGrid?.timeFrame ?? windowOf(options) },
    programName: scheduledProgram,
    programUVType: isProgramNameUV(scheduledProgram) ? scheduledProgram : '',
    aCOptions,
    options: { ...empty.options, ...textsIn(setupStart?.applianceOptions) },
    temperature: Number(aCOptions.tempSel) || 0,
    frequency: getFrequency(frequency) ?? EnumFrequency.ONCE,
    days,
    timezoneOffset: numberOf(timezoneOffset),
  };
}

type Repeat = Pick<SchedulingInfo, 'frequency' | 'days'>;

/** Monday is 0; none for a plan that runs once. */
export function repeatedOn({ frequency, days }: Partial<Repeat>): readonly number[] {
  // The days count only for a weekly plan. A one-time plan is stored with the weekday on which it
  // opens, for example [2], and would seem to repeat if that list were used here.
  if (isDaily(frequency)) return WEEKDAYS;
  return getFrequency(frequency) === EnumFrequency.WEEKLY ? (days ?? []) : [];
}

export const planRepeatText = (repeat: Repeat) =>
  weekdaysText(repeatedOn(repeat)) || translate('AC.PROGRAM_SCHEDULE.ONLY_TODAY');

export const windowText = (window: StartWindow) =>
  isAllDay(window)
    ? translate('AC.PROGRAM_SCHEDULE.ALL_DAY')
    : getSubtitleTimeRange({ time: { startTime: window.start, endTime: window.end } });

type PlanTimes = Pick<SchedulingInfo, 'programName' | 'programUVType' | 'frequency' | 'days' | 'timeSmartGrid'>;

/** The text key of why the form of an air conditioner or a water heater can't be saved. */
export function planProblem(form: PlanTimes & { timezoneOffset?: unknown }, now: Date) {
  if (!form.programName) return 'SCHEDULES.CHOOSE_PROGRAM';
  if (isProgramNameUV(form.programName) && !form.programUVType) return 'AC.PROGRAM_SCHEDULE.SET_UV_TYPE_SUBTITLE';
  const there = homeClock(form.timezoneOffset, now).read(now);
  // ISO days sort as text. At 17:00 on 2026-03-04, the hours 10:00 to 16:00 next open on
  // 2026-03-05, which is greater, so today is over.
  const isOver = isoDay(windowAhead(windowOfForm(form), there).opening) > isoDay(there);
  return isOver && repeatedOn(form).length === 0 ? 'SMART_ENERGY.PLAN.OVER_TODAY' : undefined;
}

/*
 * Holds the rules for a schedule that sets one mode for the whole heat pump. A draft gets its mode
 * from withMode, is checked by globalProblem and becomes a request body in recordOfDraft, while
 * checkGlobalScheduleOverlap compares its days and times with other global schedules.
 * temperaturesOf and intensitiesOf decide which settings a mode demands, for the form as well as
 * for the check. Several comparisons of days and times are made on texts, which works only while
 * these are in ISO order and zero-padded.
 */
import { isoDay } from '@/app/core/dates';
import { timeZone } from '@/app/core/timeZone';
import { AtwMachMode } from '@/appliances/model/machineModes';
import { atTime } from '@/scheduling/model/firings';
import { homeClock } from '@/scheduling/model/homeClock';
import type { GlobalSchedule, HeatPumpSchedule, ScheduledMode } from '@/services/model/records/heatPump';
import { listATWModes } from '../../model/heatPumpModes';
import type { GlobalModeDraft } from '../../model/GlobalModeDraft';
import { isGlobalSchedule } from './kinds';

const heatsRooms = (machMode: string) => machMode !== AtwMachMode.DHW;
const heatsWater = (machMode: string) => listATWModes.includes(machMode);

/** Changes the draft's mode. Temperatures that the new mode doesn't use are dropped. */
export function withMode(draft: GlobalModeDraft | undefined, machMode: string, programName = ''): GlobalModeDraft {
  const { tempSelZ1, tempSelZ2, tempSelDhw } = draft?.command ?? {};
  const command: ScheduledMode = {
    machMode,
    ...(heatsRooms(machMode) && { tempSelZ1, tempSelZ2 }),
    ...(heatsWater(machMode) && { tempSelDhw }),
  };
  // The rest of the draft stays, but programName is emptied unless one is passed. Without a draft
  // the result has just these two fields, so the caller has to supply the name and times.
  return { ...draft, programName, command };
}

/** The data that determines which settings a mode needs in addition to its times. */
export interface ModeNeeds {
  hasZone2: boolean;
  /** A zone uses a heating curve that was shifted manually. */
  hasManualCurve: boolean;
}

type Place = 'tempSelZ1' | 'tempSelZ2' | 'tempSelDhw';

export const temperaturesOf = (machMode: string, { hasZone2 }: ModeNeeds): readonly Place[] => [
  ...(heatsRooms(machMode) ? (['tempSelZ1', ...(hasZone2 ? (['tempSelZ2'] as const) : [])] as const) : []),
  ...(heatsWater(machMode) ? (['tempSelDhw'] as const) : []),
];

export const intensitiesOf = (machMode: string, { hasZone2, hasManualCurve }: ModeNeeds) =>
  hasManualCurve && heatsRooms(machMode) ? (hasZone2 ? (['zone1', 'zone2'] as const) : (['zone1'] as const)) : [];

type Complete = Omit<GlobalSchedule, 'active'> & Pick<GlobalModeDraft, 'active'>;

/**
 * Missing temperatures and curves don't count here; globalProblem finds those. Both ends of the
 * period are needed even when `once` holds a single day.
 */
const isComplete = (draft: GlobalModeDraft): draft is Complete =>
  !!draft.name?.trim() &&
  !!draft.command?.machMode &&
  !!draft.period?.startDate &&
  !!draft.period.endDate &&
  !!draft.timeSlots?.startTime &&
  !!draft.timeSlots.endTime;

type Run = Pick<GlobalModeDraft, 'period' | 'timeSlots' | 'once'>;

/** The first and the last day. */
const daysOf = ({ period, once }: Run) =>
  [once || period?.startDate, once || period?.endDate].map((day) => day && isoDay(day));

function isRunning(schedule: GlobalSchedule, moment: Date): boolean {
  const now = homeClock(schedule.timezone, moment).read(moment);
  const [first, last] = daysOf(schedule);
  const { startTime, endTime } = schedule.timeSlots;
  const today = isoDay(now);
  const isToday = !!first && !!last && first <= today && today <= last;
  // The end is exclusive: a slot from 08:00 to 20:00 runs at 08:00 but no longer at 20:00.
  return schedule.active && isToday && atTime(now, startTime) <= now && now < atTime(now, endTime);
}

/** Whether the last start has passed. A schedule that is running can be changed until its end. */
function isOver(draft: GlobalModeDraft, stored: GlobalSchedule | undefined, moment: Date): boolean {
  const now = homeClock(draft.timezone, moment).read(moment);
  const [, lastDay] = daysOf(draft);
  const { startTime, endTime } = draft.timeSlots ?? {};
  // Take 12:00 on the last day and a slot from 08:00 to 20:00. If the stored schedule isn't
  // running, the start counts and the draft is over; if it is running, the draft's end counts and
  // it can still be saved.
  const lastTime = stored && isRunning(stored, moment) ? endTime : startTime;
  return !!lastDay && !!lastTime && atTime(lastDay, lastTime) <= now;
}

/** The text key of what is still missing in a draft. `stored` is the schedule that it changes. */
export function globalProblem(
  draft: GlobalModeDraft,
  needs: ModeNeeds,
  stored?: GlobalSchedule,
  now = new Date(),
): string | undefined {
  // The first problem found is returned, so the order of the checks decides which text the person
  // sees. The mode has to be known before its temperatures and curves can be checked.
  const { name, command = {}, period, timeSlots, intensity } = draft;
  const { machMode } = command;
  if (!name?.trim()) return 'ATW.SCHEDULE.NAME_MISSING';
  if (!machMode) return 'ATW.GLOBAL_SCHEDULE.MODE_MISSING';
  if (temperaturesOf(machMode, needs).some((place) => !command[place]))
    return 'ATW.GLOBAL_SCHEDULE.TEMPERATURE_MISSING';
  // A shift of '0' counts as set, since a non-empty text is truthy.
  if (intensitiesOf(machMode, needs).some((zone) => !intensity?.[zone])) return 'ATW.GLOBAL_SCHEDULE.CURVE_MISSING';
  if (!period?.startDate || !period.endDate) return 'ATW.GLOBAL_SCHEDULE.PERIOD_MISSING';
  if (!timeSlots?.startTime || !timeSlots.endTime) return 'ATW.GLOBAL_SCHEDULE.TIME_MISSING';
  // Equal times are refused too, and so is a slot past midnight, as '22:00' >= '06:00'.
  if (timeSlots.startTime >= timeSlots.endTime) return 'BLOCKS.SCHEDULE.ENDS_BEFORE_START';
  return isOver(draft, stored, now) ? 'ATW.GLOBAL_SCHEDULE.OVER' : undefined;
}

/** The request body; undefined if the draft is incomplete. */
export function recordOfDraft(draft: GlobalModeDraft, SK?: string): GlobalSchedule | undefined {
  if (!isComplete(draft)) return undefined;
  // `active` falls back to true, so a new schedule starts enabled, while an edited one keeps its
  // own state.
  const { name, period, command, timeSlots, once, intensity, timezone, active = true } = draft;
  // `once` wins over the period, which may still hold a last day kept by the form: the single day
  // is sent as both ends.
  return {
    ...(SK && { SK }),
    name: name.trim(),
    active,
    timezone: timezone ?? timeZone(),
    period: once ? { startDate: once, endDate: once } : period,
    command,
    timeSlots,
    ...(once && { once }),
    ...(Object.values(intensity ?? {}).some(Boolean) && { intensity }),
  };
}

/** The fields that are compared to detect changes. The others are metadata. */
export const getGlobalModeComparableState = ({
  name,
  period,
  timeSlots,
  command,
  once,
  intensity,
  timezone,
}: GlobalModeDraft) => ({
  name,
  period: once ? [] : [period?.startDate, period?.endDate],
  timeSlots: [timeSlots?.startTime, timeSlots?.endTime],
  command: [command?.machMode, command?.tempSelZ1, command?.tempSelZ2, command?.tempSelDhw],
  once,
  intensity: [intensity?.zone1 || undefined, intensity?.zone2 || undefined],
  timezone,
});

function runTogether(one: Run, other: Run): boolean {
  const [first, last] = daysOf(one);
  const [otherFirst, otherLast] = daysOf(other);
  const { startTime, endTime } = one.timeSlots ?? {};
  const { startTime: otherStart, endTime: otherEnd } = other.timeSlots ?? {};
  if (!first || !last || !otherFirst || !otherLast || !startTime || !endTime || !otherStart || !otherEnd) return false;
  // Days are inclusive and times exclusive: on a shared day, 08:00–12:00 and 12:00–20:00 don't
  // clash, as '12:00' < '12:00' is false.
  return first <= otherLast && otherFirst <= last && startTime < otherEnd && otherStart < endTime;
}

/** Whether it overlaps with another global schedule. `edited` is its own key, which is ignored. */
export const checkGlobalScheduleOverlap = (
  draft: Run,
  schedules: readonly HeatPumpSchedule[],
  edited?: string,
): boolean =>
  schedules.some(
    (schedule) => isGlobalSchedule(schedule) && (!edited || schedule.SK !== edited) && runTogether(draft, schedule),
  );

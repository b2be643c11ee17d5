/*
 * Lists the schedules of the active air conditioner or, if a group is active, those of the group,
 * with a switch per row. Both kinds are first turned into entries of one shape, which carry how to
 * open and how to switch them, so the rows needn't know which kind they show. The present minute
 * and the units' holidays go into the text about the days, which therefore changes as time passes.
 * Each row also gets all schedules, since switching one on may conflict with another.
 */
import type { Action } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { ScheduleRow } from '@/_shared/blocks/schedule/ScheduleRow';
import { dateText } from '@/app/core/dates';
import type { AppState } from '@/app/core/AppState';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';
import { getActiveApplianceGroup } from '@/appliances/groups/state/activeGroup';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { PlansOf } from '@/screens/appliance-dashboard/dashboards/climate/air-conditioner/PlansOf';
import type { AirConditionerSchedule, GroupSchedule, HolidayMode } from '@/services/model/records/schedules';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { programTitle } from '../forms/model/stepValues';
import { switched } from '../model/acPayloads';
import { isOnce } from '../model/frequency';
import { nextRunOfAny } from '../model/holiday';
import { repeatText } from '../model/repeatText';
import { groupScheduleId, isSmartTariffSchedule } from '../model/scheduleRows';
import { isEndTimer } from '../model/Timed';
import { airConditionerSlice } from '../state/airConditionerSlice';
import { ScheduleList } from './ScheduleList';
import { useScheduleSwitch } from './useScheduleSwitch';

const { actions, selectors } = airConditionerSlice;

/**
 * The action is only created here, not dispatched; that is left to the row's switch.
 */
interface Entry {
  schedule: AirConditionerSchedule;
  open: () => void;
  changeOf: (isOn: boolean) => Action;
}

const entryOfUnit = (item: AirConditionerSchedule, macAddress: string): Entry => ({
  schedule: item,
  open: () =>
    NavigationService.navigate(Screen.AddProgramSchedule, { item, headerName: 'AC.PROGRAM_SCHEDULE.DETAILS_TITLE' }),
  changeOf: (isOn) => actions.updateScheduledPrograms({ id: item.id, macAddress, isActive: isOn }),
});

/**
 * A group keeps its settings in a single command. They are moved to where a unit's schedule has
 * them, so that the title and the comparison with other schedules can read both alike.
 */
function entryOfGroup(schedule: GroupSchedule, groupId: string): Entry {
  const { command } = schedule;
  const scheduleId = groupScheduleId(schedule) ?? '';
  return {
    schedule: {
      ...schedule,
      id: scheduleId,
      scheduledProgram: command?.programName,
      setupStart: { parameters: command },
    },
    // The page gets the group's own record, not the reshaped one that the list works with.
    open: () => NavigationService.navigate('AcGroupSchedule', { schedule, isDetail: true }),
    changeOf: (isOn) => actions.updateGroupScheduledProgram({ groupId, scheduleId, isActive: isOn }),
  };
}

/**
 * Parts without a value are dropped before joining, so no stray separator remains. A schedule with
 * neither a temperature nor a smart tariff shows just its program.
 */
function titleOf({ scheduledProgram, setupStart }: AirConditionerSchedule) {
  const degrees = setupStart?.parameters?.tempSel;
  return [
    programTitle(scheduledProgram, setupStart?.favouriteName),
    degrees && temperatureText(degrees),
    isSmartTariffSchedule(setupStart) && translate('SMART_SOLAR.SMART_TARIFF.TITLE'),
  ]
    .filter(Boolean)
    .join(' · ');
}

/** The active air conditioner, or all members of the active group. */
const getUnits = (state: AppState) =>
  getActiveApplianceGroup(state)?.appliances ?? [appliancesSlice.selectors.getActiveApplianceId(state) ?? ''];

/** For a repeated schedule without an end, the text also contains the day of the next run. */
function daysOf(schedule: AirConditionerSchedule, holidays: readonly (HolidayMode | undefined)[], now: number) {
  // If no next run is found, the stored start stays in place for the text.
  const next = nextRunOfAny(holidays, schedule, new Date(now));
  const item = { ...schedule, dateISOstart: next?.toISOString() ?? schedule.dateISOstart };
  const days = repeatText(item, now);
  // Once the minute of a daily 12:45 run on the 13th is over, the text names the 14th. The day is
  // left out for an inactive schedule, for one with an end and for one that runs once.
  if (!next || !item.isActive || item.end || isOnce(item.frequency)) return days;
  const day = dateText(next, { day: 'numeric', month: 'short' });
  return `${days} · ${translate('AC.SCHEDULED_PROGRAM.NEXT_RUN', { day })}`;
}

interface RowProps {
  entry: Entry;
  all: readonly AirConditionerSchedule[];
  days: string;
}

function Row({ entry: { schedule, open, changeOf }, all, days }: RowProps) {
  // Compared with the others on the day on which it would run.
  const wanted = { ...switched(schedule, true), isActive: schedule.isActive };
  return (
    <ScheduleRow
      title={titleOf(schedule)}
      start={schedule.start ?? ''}
      end={schedule.end || undefined}
      days={days}
      onPress={open}
      toggle={useScheduleSwitch(wanted, all, changeOf)}
      testID="schedule"
    />
  );
}

/** The schedules of the active air conditioner or group, by time of day. */
export function AirConditionerSchedules() {
  // Undefined without an active group, and this decides further down which entries are listed and
  // which page adds a new one.
  const groupId = useAppSelector((state) => getActiveApplianceGroup(state)?.id);
  const { scheduledPrograms, scheduledProgramsMaintenance } = useAppSelector(selectors.getACScheduledPrograms);
  const { scheduledGroupPrograms } = useAppSelector(selectors.getAcGroupScheduledPrograms);
  // The selector builds a new array when there is no group. Comparing the members keeps that from
  // causing a render at every change of the store; the same goes for the holidays below.
  const units = useAppSelector(getUnits, shallowEqual);
  const holidays = useAppSelector((state) => units.map((unit) => selectors.getHolidayMode(state, unit)), shallowEqual);
  // End timers are filtered out for a single unit, so they neither get a row nor count in the
  // comparison of schedules.
  const ofUnit = [...scheduledPrograms, ...scheduledProgramsMaintenance].filter((schedule) => !isEndTimer(schedule));
  const entries = groupId
    ? scheduledGroupPrograms.map((schedule) => entryOfGroup(schedule, groupId))
    : ofUnit.map((schedule) => entryOfUnit(schedule, units[0] ?? ''));
  const now = usePresentMinute();
  // Compared are the reshaped schedules of the same list, so a group's schedule is checked against
  // those of its group.
  const all = entries.map(({ schedule }) => schedule);

  // Sorting in place is harmless to the store, as the entries are a new array. Times are compared
  // as text, which follows the clock for two-digit hours: 06:30 comes before 18:00. A schedule
  // without a start comes first.
  const rows = entries
    .sort((a, b) => (a.schedule.start ?? '').localeCompare(b.schedule.start ?? ''))
    .map((entry, place) => (
      <Row key={entry.schedule.id ?? place} entry={entry} all={all} days={daysOf(entry.schedule, holidays, now)} />
    ));
  // Unlike opening a row, this passes no schedule, so the page starts without one.
  const add = () => NavigationService.navigate(groupId ? 'AcGroupSchedule' : Screen.AddProgramSchedule);
  return (
    <>
      <PlansOf units={units} />
      <ScheduleList rows={rows} onAdd={add} />
    </>
  );
}

/*
 * Lists the stored programs sorted by start, each with a working switch. The list reads the
 * programs once and hands all of them to each row, because a row needs the others to find
 * overlaps. Each row has its own switch hook, so one that is saving doesn't block the rest.
 */
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { ScheduledProgram } from '@/services/model/records/schedules';
import { switchedOnAgain, withTimes } from '../forms/model/programForm';
import { startOfProgram } from '../model/firings';
import type { Timed } from '../model/Timed';
import { scheduleSlice } from '../state/scheduleSlice';
import { ProgramsScheduledListItem } from './ProgramsScheduledListItem';
import { ScheduleList } from './ScheduleList';
import { useScheduleSwitch } from './useScheduleSwitch';

const { actions, selectors } = scheduleSlice;

function Row({ item, all }: { item: ScheduledProgram; all: readonly Timed[] }) {
  const macAddress = useAppSelector(appliancesSlice.selectors.getActiveApplianceId) ?? undefined;
  // The switch works with the schedule as derived for the present minute, while the row below
  // still shows the stored item.
  const wanted = switchedOnAgain(item, new Date(usePresentMinute()));
  const toggle = useScheduleSwitch(withTimes(wanted), all, (isActive) =>
    actions.editScheduledProgram({ id: item.id, payload: { macAddress }, isActive }),
  );
  return <ProgramsScheduledListItem item={item} toggle={toggle} />;
}

/** The schedules of the active water heater or robot, by time of day. */
export function ScheduledPrograms({ onAdd }: { onAdd?: () => void }) {
  const programs = useAppSelector(selectors.scheduledPrograms);
  // Includes the row's own schedule, which the overlap check leaves out by its id.
  const all = programs.map(withTimes);
  // Sorts a copy, since `sort` works in place and the array belongs to the store.
  const rows = [...programs]
    .sort((a, b) => startOfProgram(a).localeCompare(startOfProgram(b)))
    .map((item) => <Row key={item.id} item={item} all={all} />);
  return <ScheduleList rows={rows} onAdd={onAdd ?? (() => NavigationService.navigate(Screen.AddProgramSchedule))} />;
}

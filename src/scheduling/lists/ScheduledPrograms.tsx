import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { withTimes } from '../forms/model/programForm';
import { startOfProgram } from '../model/firings';
import { scheduleSlice } from '../state/scheduleSlice';
import { ProgramsScheduledListItem } from './ProgramsScheduledListItem';
import { ScheduleList } from './ScheduleList';
import { useScheduleSwitches } from './useScheduleSwitches';

const { actions, selectors } = scheduleSlice;

/** The schedules of the active water heater or robot, by time of day. */
export function ScheduledPrograms({ onAdd }: { onAdd?: () => void }) {
  const programs = useAppSelector(selectors.scheduledPrograms);
  const switchOf = useScheduleSwitches(programs.map(withTimes));
  const rows = [...programs]
    .sort((a, b) => startOfProgram(a).localeCompare(startOfProgram(b)))
    .map((item) => (
      <ProgramsScheduledListItem
        key={item.id}
        item={item}
        toggle={switchOf(withTimes(item), (isActive) =>
          actions.editScheduledProgram({ id: item.id, payload: { active: isActive }, isActive }),
        )}
      />
    ));
  return <ScheduleList rows={rows} onAdd={onAdd ?? (() => NavigationService.navigate(Screen.AddProgramSchedule))} />;
}

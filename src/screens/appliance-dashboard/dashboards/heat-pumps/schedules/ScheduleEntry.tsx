import { ScheduleRow } from '@/_shared/blocks/schedule/ScheduleRow';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { useScheduleChange } from '@/scheduling/useScheduleChange';
import type { HeatPumpSchedule } from '@/services/model/records/heatPump';
import { airToWaterSlice } from '../state/airToWaterSlice';
import { isGlobalSchedule } from './model/kinds';
import { periodRow, weekRow } from './model/scheduleText';

/** A schedule in the list. It can be opened, or disabled without deleting it. */
export function ScheduleEntry({ schedule }: { schedule: HeatPumpSchedule }) {
  const now = new Date(usePresentMinute());
  const { submit, isSaving, hasFailed } = useScheduleChange();
  const { SK, name, active } = schedule;
  return (
    <ScheduleRow
      title={name}
      {...(isGlobalSchedule(schedule) ? periodRow(schedule, now) : weekRow(schedule, now))}
      toggle={{
        isOn: isSaving ? !active : active,
        state: (isSaving && 'waiting') || (hasFailed && 'failed') || undefined,
        onChange: (isOn) => submit(airToWaterSlice.actions.updateAtwSchedule({ ...schedule, active: isOn })),
      }}
      onPress={() => NavigationService.navigate(Screen.AddThermostatSchedule, { SK, isEdit: true })}
    />
  );
}

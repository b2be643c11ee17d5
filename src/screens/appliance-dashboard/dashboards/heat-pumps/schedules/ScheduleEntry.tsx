import { useState } from 'react';
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { ScheduleRow } from '@/_shared/blocks/schedule/ScheduleRow';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { useScheduleChange } from '@/scheduling/useScheduleChange';
import type { HeatPumpSchedule, WeeklySchedule } from '@/services/model/records/heatPump';
import { airToWaterSlice } from '../state/airToWaterSlice';
import { isGlobalSchedule, isZoneSchedule } from './model/kinds';
import { rivalsOf, scheduledRooms } from './model/scheduledRooms';
import { periodRow, weekRow } from './model/scheduleText';
import { leave } from '../thermostats/state/suspension';

const { changeAtwSchedule } = airToWaterSlice.actions;

/** A schedule in the list. It can be opened, or disabled without deleting it. */
export function ScheduleEntry({ schedule }: { schedule: HeatPumpSchedule }) {
  const now = new Date(usePresentMinute());
  const schedules = useAppSelector(airToWaterSlice.selectors.getSchedules);
  const { submit, isSaving, hasFailed } = useScheduleChange();
  const [isAsking, setIsAsking] = useState(false);
  const { SK, macAddress, name, active } = schedule;
  const rooms = isZoneSchedule(schedule) && !active ? scheduledRooms(schedule) : [];
  const rivals = rivalsOf(schedule, rooms, schedules);

  /** A room follows one schedule at a time, so it leaves the others first. */
  function toggle([rival, ...later]: readonly WeeklySchedule[]) {
    const change = rival ? leave(rival, ...rooms) : changeAtwSchedule({ SK, macAddress, active: !active });
    submit(change, undefined, rival && (() => toggle(later)));
  }
  return (
    <>
      <ScheduleRow
        title={name}
        {...(isGlobalSchedule(schedule) ? periodRow(schedule, now) : weekRow(schedule, now))}
        toggle={{
          isOn: isSaving ? !active : active,
          state: (isSaving && 'waiting') || (hasFailed && 'failed') || undefined,
          onChange: () => (rivals.length > 0 ? setIsAsking(true) : toggle([])),
        }}
        onPress={() => NavigationService.navigate(Screen.AddThermostatSchedule, { SK, isEdit: true })}
      />
      <QuestionDialog
        isVisible={isAsking}
        title={translate('ATW.SCHEDULE.SWITCH_ON_TITLE', { name })}
        description={translate('ATW.SCHEDULE.SWITCH_ON_DESCRIPTION', {
          names: rivals.map((rival) => rival.name).join(', '),
        })}
        button={{ label: translate('GLOBALS.GENERAL.CONFIRM') }}
        onAnswer={(isConfirmed) => {
          setIsAsking(false);
          if (isConfirmed) toggle(rivals);
        }}
      />
    </>
  );
}

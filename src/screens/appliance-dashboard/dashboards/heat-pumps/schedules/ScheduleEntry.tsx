/*
 * Shows one schedule as a row with a toggle, and keeps its rooms from following several schedules.
 * Switching it on while it has rooms and rivals asks first; the schedule is then enabled, and its
 * rooms leave the rivals afterwards. `change` tracks the request for this schedule and `leaving`
 * the ones for the rivals, and the row merges both into one waiting or failed state.
 */
import { useState } from 'react';
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { ScheduleRow } from '@/_shared/blocks/schedule/ScheduleRow';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { useScheduleChange } from '@/scheduling/useScheduleChange';
import type { HeatPumpSchedule } from '@/services/model/records/heatPump';
import { airToWaterSlice } from '../state/airToWaterSlice';
import { isGlobalSchedule, isZoneSchedule } from './model/kinds';
import { rivalsOf, scheduledRooms } from './model/scheduledRooms';
import { periodRow, weekRow } from './model/scheduleText';
import { useLeaving } from './useLeaving';

const { changeAtwSchedule } = airToWaterSlice.actions;

/** A schedule in the list. It can be opened, or disabled without deleting it. */
export function ScheduleEntry({ schedule }: { schedule: HeatPumpSchedule }) {
  const now = new Date(usePresentMinute());
  const schedules = useAppSelector(airToWaterSlice.selectors.getSchedules);
  const change = useScheduleChange();
  const leaving = useLeaving();
  const [isAsking, setIsAsking] = useState(false);
  const { SK, macAddress, name, active } = schedule;
  // Empty for schedules of other kinds. They are switched on without a question, even if they have
  // rivals.
  const rooms = isZoneSchedule(schedule) ? scheduledRooms(schedule) : [];
  const rivals = rivalsOf(schedule, rooms, schedules);
  const names = rivals.map((rival) => rival.name).join(', ');

  /** A room, or the water, follows one schedule at a time. It leaves the others last, so that it's never without one. */
  function switchTo(isOn: boolean) {
    // Switching off has no second step, as the rivals keep their rooms.
    const next = isOn ? () => leaving.leaveAll(rooms, rivals) : undefined;
    change.submit(changeAtwSchedule({ SK, macAddress, active: isOn }), undefined, next);
  }
  function askOrSwitch(isOn: boolean) {
    // While rooms are still leaving other schedules, the toggle does nothing.
    if (leaving.isSaving) return;
    // With two rooms and one rival it asks; without rooms or without rivals it switches at once.
    if (isOn && rooms.length > 0 && rivals.length > 0) setIsAsking(true);
    else switchTo(isOn);
  }
  // It doesn't run beside another one any more once either has been switched off.
  const hasFailed = change.hasFailed || (leaving.hasFailed && active && rivals.length > 0);
  // While its own change is being saved, the toggle already shows the wanted position; afterwards
  // it follows the stored value again, so a failed change flips it back. Waiting takes precedence
  // over a failure.
  return (
    <>
      <ScheduleRow
        title={name}
        {...(isGlobalSchedule(schedule) ? periodRow(schedule, now) : weekRow(schedule, now))}
        toggle={{
          isOn: change.isSaving ? !active : active,
          state: ((change.isSaving || leaving.isSaving) && 'waiting') || (hasFailed && 'failed') || undefined,
          onChange: askOrSwitch,
        }}
        onPress={() => NavigationService.navigate(Screen.AddThermostatSchedule, { SK, isEdit: true })}
      />
      <QuestionDialog
        isVisible={isAsking}
        title={translate('ATW.SCHEDULE.SWITCH_ON_TITLE', { name })}
        description={translate('ATW.SCHEDULE.SWITCH_ON_DESCRIPTION', { names })}
        button={{ label: translate('GLOBALS.GENERAL.CONFIRM') }}
        onAnswer={(isConfirmed) => {
          // The dialog closes on either answer, and a refusal leaves all schedules as they are.
          setIsAsking(false);
          if (isConfirmed) switchTo(true);
        }}
      />
    </>
  );
}

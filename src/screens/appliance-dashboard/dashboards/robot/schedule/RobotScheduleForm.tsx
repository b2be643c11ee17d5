/*
 * Fits the shared schedule form to a cleaning by giving it initial values, steps, drawers, checks
 * and the actions for saving and deleting. The collision check converts the form to the service's
 * format first, whereas saving passes on the form itself, which the robot's epic converts.
 */
import { useAppSelector } from '@/app/core/hooks';
import { programFormProblem, withTimes } from '@/scheduling/forms/model/programForm';
import type { ScheduleFormProps } from '@/scheduling/forms/model/scheduleForms';
import { ScheduleForm } from '@/scheduling/forms/ScheduleForm';
import { collisionsOf } from '@/scheduling/model/conflicts';
import { isSwitchedOn } from '@/scheduling/model/Timed';
import { scheduleSlice } from '@/scheduling/state/scheduleSlice';
import { robotSlice } from '../state/robotSlice';
import { formOf, scheduledProgramOf } from './model/RobotSchedule';
import { seasonProblem } from './model/seasonProblem';
import { robotDrawers } from './robotDrawers';
import { robotSteps } from './robotSteps';

const { actions } = robotSlice;

/** The form for a scheduled cleaning. */
export function RobotScheduleForm({ appliance, item, fromDetail }: ScheduleFormProps) {
  const others = useAppSelector(scheduleSlice.selectors.scheduledPrograms);
  // Coming from a detail, the item only prefills the form. It then counts as new: no id, active,
  // and nothing to delete.
  const stored = fromDetail ? undefined : item;
  const id = stored?.id;
  // A stored schedule that is switched off skips the collision check.
  const isActive = !stored || isSwitchedOn(stored);
  return (
    <ScheduleForm
      appliance={appliance}
      initial={formOf(item)}
      stepsOf={robotSteps}
      drawers={robotDrawers}
      problemOf={(form) => programFormProblem(form, false) ?? seasonProblem(form)}
      collides={(form) =>
        isActive &&
        collisionsOf(withTimes({ ...scheduledProgramOf(form), id, isActive }), others.map(withTimes)).length > 0
      }
      saveOf={(form, opened) => actions.sendProgramSchedule({ ...form, id, opened, ...(!stored && { isActive }) })}
      deletion={id === undefined ? undefined : actions.deleteScheduledProgram(id)}
    />
  );
}

/*
 * Fills `ScheduleForm` for a water heater. `recordOf` turns form values into a schedule record,
 * which serves the conflict check, a new schedule and the comparison for an update. A new schedule
 * is sent whole and switched on, a stored one as its changed parts.
 */
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { useClosePage } from '@/app/core/useClosePage';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { collisionsOf } from '../model/conflicts';
import { editedParts } from '../model/editedParts';
import { scheduleWH } from '../model/formSteps';
import type { SchedulingInfo } from '../model/schedulingInfo';
import { isSwitchedOn } from '../model/Timed';
import { scheduleSlice } from '../state/scheduleSlice';
import { programDrawers } from './drawers/programDrawers';
import { HeaterStartNotes } from './HeaterStartNotes';
import { formOfItem, freshForm } from './model/loadForm';
import { programFormProblem, scheduledProgramOfForm, withTimes } from './model/programForm';
import type { ScheduleFormParams } from './model/routes';
import { ScheduleForm } from './ScheduleForm';

const { actions, selectors } = scheduleSlice;

/** A schedule of a water heater. */
export function ProgramScheduleForm({
  appliance,
  item,
  fromDetail,
  smartTariff,
}: ScheduleFormParams & { appliance: ApplianceRecord }) {
  const closePage = useClosePage();
  const others = useAppSelector(selectors.scheduledPrograms);
  const type = appliance.applianceTypeName;
  // With `fromDetail` the item still fills the form, but saving creates a schedule and deleting
  // isn't offered.
  const stored = fromDetail ? undefined : item;
  const isSmartTariff = !!(smartTariff || stored?.smartTariff);
  // A schedule that's switched off can't collide. A new one counts as active, which matches the
  // flags it's sent with.
  const isActive = !stored || isSwitchedOn(stored);

  const recordOf = (form: SchedulingInfo) => scheduledProgramOfForm(form, type, isSmartTariff);
  // `withTimes` is applied to the form's record and to the stored ones, so both are compared in
  // the same shape. The record also takes the stored id, to be matched with its own entry in the
  // list.
  return (
    <ScheduleForm
      appliance={appliance}
      initial={item ? formOfItem(item) : freshForm()}
      isSmartTariff={isSmartTariff}
      stepsOf={() => scheduleWH(isSmartTariff)}
      Notes={HeaterStartNotes}
      drawers={programDrawers}
      problemOf={(form) => programFormProblem(form, isSmartTariff)}
      collides={(form) =>
        isActive && collisionsOf(withTimes({ ...recordOf(form), id: stored?.id }), others.map(withTimes)).length > 0
      }
      saveOf={(form, shown) => {
        // Returns early, so the code below can rely on `stored`.
        if (!stored) return actions.sendScheduleProgram({ ...recordOf(form), active: true, isActive: true });
        // The day of one for the cheap hours follows from its time, and may be over.
        const before = { ...recordOf(shown), days: shown.days.map(String) };
        // `before` takes its days from the form as it was opened, written as text. If that was day
        // 2, it holds '2'; a record whose day now works out as '3' differs, so the days are sent
        // along. The address is added after the comparison and is therefore sent even when nothing
        // differs.
        const payload = { ...editedParts(recordOf(form), before), macAddress: appliance.macAddress };
        return actions.editScheduledProgram({ id: stored.id, payload });
      }}
      // Also closes the page on which the person has chosen how the time is set, if the form was opened from there.
      onSaved={() => closePage(NavigationService.isOpen(Screen.StandardSmartPrograms) ? 2 : 1)}
      deletion={stored?.id === undefined ? undefined : actions.deleteScheduledProgram(stored.id)}
    />
  );
}

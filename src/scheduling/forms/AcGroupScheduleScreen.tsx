/*
 * Fills the shared `ScheduleForm` for a schedule that belongs to a group of air conditioners. A
 * `schedule` in the route means editing a stored one, an `item` only prefills a new one, and with
 * neither the form starts fresh. One member stands in as the form's appliance, while saving and
 * deleting address the group by its id.
 */
import { useAppSelector } from '@/app/core/hooks';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { getActiveApplianceFromGroup, getActiveApplianceGroup } from '@/appliances/groups/state/activeGroup';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { airConditionerDrawers } from '@/screens/appliance-dashboard/dashboards/climate/air-conditioner/schedules/airConditionerDrawers';
import { useDeletedToast } from '@/screens/appliance-dashboard/dashboards/climate/air-conditioner/schedules/useDeletedToast';
import { groupScheduleOfForm, timesOfForm } from '../model/acPayloads';
import { isProgramNameUV } from '../model/acPrograms';
import { collisionsOf } from '../model/conflicts';
import { editedParts } from '../model/editedParts';
import { scheduleAC } from '../model/formSteps';
import { groupScheduleId } from '../model/scheduleRows';
import type { SchedulingInfo } from '../model/schedulingInfo';
import { openAcSchedules } from '../openAcSchedules';
import { airConditionerSlice } from '../state/airConditionerSlice';
import { acFormProblem } from './model/acForm';
import { formOfGroupSchedule, formOfItem, freshForm } from './model/loadForm';
import { ScheduleForm } from './ScheduleForm';
import { trackAcSchedule } from './trackAcSchedule';

const { actions, selectors } = airConditionerSlice;

/** A schedule of the open group. */
export function AcGroupScheduleScreen() {
  const { schedule, item } = useKuvRoute<'AcGroupSchedule'>().params;
  const group = useAppSelector(getActiveApplianceGroup);
  // This member's record gives the form its type, series and commands, since a group has no
  // appliance record of its own here.
  const member = useApplianceRecord(useAppSelector((state) => getActiveApplianceFromGroup(state)?.macAddress));
  const { scheduledGroupPrograms } = useAppSelector(selectors.getAcGroupScheduledPrograms);
  const tellDeleted = useDeletedToast();
  // Stands below the hooks, which have to run in the same order whether or not a group is open.
  if (!group || !member) return null;

  // Undefined for a new schedule. This value decides between updating and creating, and whether
  // deleting is offered.
  const scheduleId = schedule && groupScheduleId(schedule);
  // A new schedule counts as active. One that's switched off skips the conflict check, so it can
  // be saved at a time that's already taken.
  const isActive = schedule?.isActive ?? true;
  // Both sides of the conflict check carry ids made by `groupScheduleId`, so the edited schedule
  // and its stored entry can be matched.
  const others = scheduledGroupPrograms.map((other) => ({ ...other, id: groupScheduleId(other) }));

  // Used for the current and the initial values alike, so `editedParts` compares two records that
  // were built the same way.
  const recordOf = (form: SchedulingInfo) => groupScheduleOfForm(form, group.id);

  return (
    <ScheduleForm
      key={group.id}
      appliance={member}
      initial={schedule ? formOfGroupSchedule(schedule) : item ? formOfItem(item) : freshForm()}
      stepsOf={({ programName }) => scheduleAC(isProgramNameUV(programName))}
      drawers={airConditionerDrawers}
      problemOf={acFormProblem}
      collides={(form) => isActive && collisionsOf({ ...timesOfForm(form), id: scheduleId }, others).length > 0}
      saveOf={(form, shown) =>
        scheduleId
          ? actions.updateGroupScheduledProgram({
              ...editedParts(recordOf(form), recordOf(shown)),
              groupId: group.id,
              scheduleId,
            })
          : actions.sendGroupSchedule(recordOf(form))
      }
      onSaved={(form) => {
        trackAcSchedule(form, true);
        // Giving `onSaved` replaces the form's default of closing the page, so the way out has to
        // be taken here.
        openAcSchedules();
      }}
      deletion={scheduleId ? actions.deleteGroupSchedule({ scheduleId, groupId: group.id }) : undefined}
      onDeleted={tellDeleted}
    />
  );
}

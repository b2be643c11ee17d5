/*
 * Fills `ScheduleForm` for one air conditioner and turns its values into what the state's actions
 * expect. A new schedule is sent as `completed` returns it; an update goes on through `recordOf`
 * for both the current and the initial values, and just the differences are sent with the id and
 * the address. An `item` counts as stored unless `fromDetail` is set, when it merely prefills a
 * new schedule.
 */
import { useAppSelector } from '@/app/core/hooks';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { airConditionerDrawers } from '@/screens/appliance-dashboard/dashboards/climate/air-conditioner/schedules/airConditionerDrawers';
import { useDeletedToast } from '@/screens/appliance-dashboard/dashboards/climate/air-conditioner/schedules/useDeletedToast';
import { acScheduleOfForm, getAcInitialPayload, getAcPayloadOnEdit, timesOfForm } from '../model/acPayloads';
import { isProgramNameUV } from '../model/acPrograms';
import { collisionsOf } from '../model/conflicts';
import { editedParts } from '../model/editedParts';
import { scheduleAC } from '../model/formSteps';
import { AcFrequency } from '../model/frequency';
import { isSmartTariffSchedule } from '../model/scheduleRows';
import type { SchedulingInfo } from '../model/schedulingInfo';
import { openAcSchedules } from '../openAcSchedules';
import { PausedSchedulesNote } from '../smart-energy/components/HolidayNote';
import { airConditionerSlice } from '../state/airConditionerSlice';
import { acFormProblem, isCleaning } from './model/acForm';
import { formOfAcSchedule, formOfItem, freshForm } from './model/loadForm';
import type { ScheduleFormParams } from './model/routes';
import { ScheduleForm } from './ScheduleForm';
import { trackAcSchedule } from './trackAcSchedule';

const { actions, selectors } = airConditionerSlice;

/** A schedule of a single air conditioner. */
export function AcScheduleForm({
  appliance,
  item,
  fromDetail,
  smartTariff,
}: ScheduleFormParams & { appliance: ApplianceRecord }) {
  const programs = useAppSelector(getStartProgram);
  const { scheduledPrograms, scheduledProgramsMaintenance } = useAppSelector(selectors.getACScheduledPrograms);
  const tellDeleted = useDeletedToast();
  // From here on `stored`, not `item`, decides between updating and creating. The id becomes text,
  // and a missing id stays undefined.
  const stored = item && !fromDetail ? { ...item, id: item.id?.toString() } : undefined;
  // A stored schedule shows its kind by `setupStart`, so it opens as a tariff form even without
  // the route parameter.
  const isSmartTariff = !!smartTariff || isSmartTariffSchedule(stored?.setupStart);
  // An item that comes with `fromDetail` has no `stored` and is therefore read by `formOfItem`,
  // not by `formOfAcSchedule`.
  const opened = stored ? formOfAcSchedule(stored) : item ? formOfItem(item) : freshForm();
  // The state keeps maintenance schedules in a list of their own; they're joined here so that they
  // count as conflicts too.
  const others = [...scheduledPrograms, ...scheduledProgramsMaintenance];

  const isCare = (form: SchedulingInfo) => isCleaning(form, programs, stored);
  /** A cleaning has no settings. */
  const stepsOf = (form: SchedulingInfo) =>
    scheduleAC(isProgramNameUV(form.programName), isSmartTariff).filter(({ id }) => id !== 'OPTIONS' || !isCare(form));

  // Completes a copy of the form, then judges `maintenance` by the completed values and not by the
  // raw ones.
  function completed(form: SchedulingInfo) {
    const whole = getAcInitialPayload({ ...form }, programs, isSmartTariff);
    return { ...whole, maintenance: isCare(whole) };
  }
  // The completed form serves as both arguments of `getAcPayloadOnEdit`, so the result is a whole
  // record. What has changed is worked out later by `editedParts`.
  const recordOf = (form: SchedulingInfo) => {
    const whole = completed(form);
    return acScheduleOfForm(getAcPayloadOnEdit(whole, whole));
  };

  // A tariff form opens with the frequency set to once and no date, whatever was stored.
  // `ScheduleForm` keeps these as its initial values, so an update is compared with them and not
  // with the stored ones. Conflicts are skipped just when `isActive` is exactly false: a new
  // schedule, or one without the field, is still checked.
  return (
    <ScheduleForm
      appliance={appliance}
      initial={isSmartTariff ? { ...opened, frequency: AcFrequency.ONCE, date: '' } : opened}
      isSmartTariff={isSmartTariff}
      stepsOf={stepsOf}
      Notes={PausedSchedulesNote}
      drawers={airConditionerDrawers}
      problemOf={acFormProblem}
      collides={(form) =>
        stored?.isActive !== false && collisionsOf({ ...timesOfForm(form), id: stored?.id }, others).length > 0
      }
      saveOf={(form, shown) =>
        stored
          ? actions.updateScheduledPrograms({
              ...editedParts(recordOf(form), recordOf(shown)),
              id: stored.id,
              macAddress: appliance.macAddress,
            })
          : actions.sendAcStandardSchedule(completed(form))
      }
      onSaved={(form) => {
        trackAcSchedule(form);
        openAcSchedules();
      }}
      deletion={stored && actions.deleteScheduledProgram({ id: stored.id, maintenance: !!stored.maintenance })}
      onDeleted={tellDeleted}
    />
  );
}

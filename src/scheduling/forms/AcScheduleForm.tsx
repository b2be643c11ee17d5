import { useAppSelector } from '@/app/core/hooks';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { airConditionerDrawers } from '@/screens/appliance-dashboard/dashboards/climate/air-conditioner/schedules/airConditionerDrawers';
import { useDeletedToast } from '@/screens/appliance-dashboard/dashboards/climate/air-conditioner/schedules/useDeletedToast';
import { acScheduleOfForm, getAcInitialPayload, getAcPayloadOnEdit, timesOfForm } from '../model/acPayloads';
import { isProgramNameUV } from '../model/acPrograms';
import { collisionsOf } from '../model/conflicts';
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
  const stored = item && !fromDetail ? { ...item, id: item.id?.toString() } : undefined;
  const isSmartTariff = !!smartTariff || isSmartTariffSchedule(stored?.setupStart);
  const opened = stored ? formOfAcSchedule(stored) : item ? formOfItem(item) : freshForm();
  const others = [...scheduledPrograms, ...scheduledProgramsMaintenance];

  const isCare = (form: SchedulingInfo) => isCleaning(form, programs, stored);
  /** A cleaning has no settings. */
  const stepsOf = (form: SchedulingInfo) =>
    scheduleAC(isProgramNameUV(form.programName), isSmartTariff).filter(({ id }) => id !== 'OPTIONS' || !isCare(form));

  function saveOf(form: SchedulingInfo) {
    const completed = getAcInitialPayload({ ...form }, programs, isSmartTariff);
    const maintenance = isCare(completed);
    return stored
      ? actions.updateScheduledPrograms({
          ...acScheduleOfForm(getAcPayloadOnEdit(completed, { ...stored, maintenance })),
          macAddress: appliance.macAddress,
        })
      : actions.sendAcStandardSchedule({ ...completed, maintenance });
  }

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
      saveOf={saveOf}
      onSaved={(form) => {
        trackAcSchedule(form);
        openAcSchedules();
      }}
      deletion={stored && actions.deleteScheduledProgram({ id: stored.id, maintenance: !!stored.maintenance })}
      onDeleted={tellDeleted}
    />
  );
}

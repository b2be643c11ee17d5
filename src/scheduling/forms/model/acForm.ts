import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import type { AirConditionerSchedule } from '@/services/model/records/schedules';
import { timesOfForm } from '../../model/acPayloads';
import { isACButtonSaveDisabled } from '../../model/formSteps';
import { AcFrequency, isOnce } from '../../model/frequency';
import { isOfFamily } from '../../model/programLists';
import type { SchedulingInfo } from '../../model/schedulingInfo';

function lackOf({ programName, frequency, time }: SchedulingInfo) {
  if (!programName) return 'SCHEDULES.CHOOSE_PROGRAM';
  if (!frequency) return 'SCHEDULES.CHOOSE_DAYS';
  return time.startTime ? 'AC.PROGRAM_SCHEDULE.SET_UV_TYPE_SUBTITLE' : 'SCHEDULES.CHOOSE_TIME';
}

/** Whether the form's program cleans the unit. While the programs are missing, an edited schedule stays what it was. */
export function isCleaning(
  { programName }: Pick<SchedulingInfo, 'programName'>,
  programs: ApplianceCommands['startProgram'],
  stored: Pick<AirConditionerSchedule, 'maintenance'> | undefined,
): boolean {
  const program = programs?.[programName];
  return program ? isOfFamily(program, 'maintenance') : !!stored?.maintenance;
}

/** The text key of why an air conditioner's form can't be saved. The end is optional. */
export function acFormProblem(form: SchedulingInfo, now = new Date()) {
  const { startTime, endTime } = form.time;
  if (isACButtonSaveDisabled({ ...form, time: { startTime, endTime: endTime || undefined } })) return lackOf(form);
  if (form.frequency === AcFrequency.WEEKLY && form.days.length === 0) return 'SCHEDULES.CHOOSE_DAYS';
  const isOver = isOnce(form.frequency) && new Date(timesOfForm(form, now).dateISOstart) <= now;
  return isOver ? 'SCHEDULES.IN_THE_PAST' : undefined;
}

import { useAppSelector } from '@/app/core/hooks';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { getActiveApplianceCommands } from '@/appliances/state/activeAppliance';
import { collisionsOf } from '../model/conflicts';
import { scheduleRVC, scheduleWH } from '../model/formSteps';
import { filterProgramsList } from '../model/programLists';
import type { SchedulingInfo } from '../model/schedulingInfo';
import { isSwitchedOn } from '../model/Timed';
import { scheduleSlice } from '../state/scheduleSlice';
import { programDrawers } from './drawers/programDrawers';
import { formOfItem, freshForm } from './model/loadForm';
import { programFormProblem, scheduledProgramOfForm, withTimes } from './model/programForm';
import type { ScheduleFormParams } from './model/routes';
import { ScheduleForm } from './ScheduleForm';

const { actions, selectors } = scheduleSlice;

/** A schedule of a water heater or a robot. */
export function ProgramScheduleForm({
  appliance,
  item,
  fromDetail,
  smartTariff,
}: ScheduleFormParams & { appliance: ApplianceRecord }) {
  const commands = useAppSelector(getActiveApplianceCommands);
  const others = useAppSelector(selectors.scheduledPrograms);
  const type = appliance.applianceTypeName;
  const isRobot = type === 'RVC';
  const stored = fromDetail ? undefined : item;
  const isSmartTariff = !!(smartTariff || stored?.smartTariff);
  const isActive = !stored || isSwitchedOn(stored);
  const [firstProgram] = isRobot ? filterProgramsList(commands, false, appliance) : [];

  const recordOf = (form: SchedulingInfo) => ({
    ...scheduledProgramOfForm(form, type, isSmartTariff),
    active: isActive,
  });
  return (
    <ScheduleForm
      appliance={appliance}
      initial={item ? formOfItem(item) : freshForm(firstProgram)}
      isSmartTariff={isSmartTariff}
      stepsOf={() => (isRobot ? scheduleRVC() : scheduleWH(isSmartTariff))}
      drawers={programDrawers}
      problemOf={(form) => programFormProblem(form, isSmartTariff)}
      collides={(form) =>
        isActive && collisionsOf(withTimes({ ...recordOf(form), id: stored?.id }), others.map(withTimes)).length > 0
      }
      saveOf={(form) =>
        stored
          ? actions.editScheduledProgram({ id: stored.id, payload: recordOf(form), isActive })
          : actions.sendScheduleProgram({ ...recordOf(form), isActive })
      }
      deletion={stored?.id === undefined ? undefined : actions.deleteScheduledProgram(stored.id)}
    />
  );
}

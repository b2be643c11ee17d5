import { minutesOfTime } from '@/app/core/dates';
import { switchingOn } from '@/scheduling/model/acPayloads';
import { homeClock } from '@/scheduling/model/homeClock';
import { isSwitchedOn, type Timed } from '@/scheduling/model/Timed';
import type { RuleEngineRecord } from '@/services/model/records/scenarios';

/** The form's state for an air conditioner's scenario. */
export interface AcScenarioForm {
  isActive: boolean;
  programName: string;
  tempSel?: number;
  /** "HH:mm". */
  timeStart: string;
  timeEnd: string;
  /** That of the stored scenario: UTC minus local time, in minutes. */
  timezoneOffset?: number;
}

export const formOfScenario = (scenario: RuleEngineRecord | null): AcScenarioForm => ({
  isActive: scenario?.isActive ?? true,
  programName: scenario?.command?.programName ?? '',
  tempSel: Number(scenario?.command?.parameters?.tempSel) || undefined,
  timeStart: scenario?.settings?.timeStart ?? '11:00',
  timeEnd: scenario?.settings?.timeEnd ?? '16:00',
  timezoneOffset: scenario?.timezoneOffset,
});

/** `parameters` are those of the selected program. */
export const scenarioOfForm = (
  { isActive, programName, tempSel, timeStart, timeEnd, timezoneOffset }: AcScenarioForm,
  applianceType: string,
  parameters: Readonly<Record<string, string | undefined>>,
  now = new Date(),
): RuleEngineRecord => ({
  applianceType,
  isActive,
  settings: { timeStart, timeEnd },
  timezoneOffset: homeClock(timezoneOffset, now).offset,
  command: {
    programName,
    parameters: switchingOn({ ...parameters, ...(tempSel ? { tempSel: String(tempSel) } : {}) }),
  },
});

/** Whether an enabled schedule starts within the scenario's hours. */
export const meetsSchedule = ({ timeStart, timeEnd }: AcScenarioForm, schedules: readonly Timed[]) =>
  schedules.filter(isSwitchedOn).some(({ start }) => {
    const minutes = start ? minutesOfTime(start) : Number.NaN;
    return minutesOfTime(timeStart) <= minutes && minutes <= minutesOfTime(timeEnd);
  });

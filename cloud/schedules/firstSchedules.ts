/*
 * Holds the schedules that a sample home begins with: weekly programs listed by appliance type,
 * and one for an air conditioner. `program` fills in the days and frequency that the listed
 * programs share.
 */
import { RobotFrequency, WhFrequency } from '@/scheduling/model/frequency';
import { WEEKEND_DAYS, WORKING_DAYS } from '@/scheduling/model/vocabulary';
import type { AirConditionerSchedule, ScheduledProgram } from '@/services/model/records/schedules';

/**
 * An entry that needs another frequency, like the one under `RVC`, has to set both frequency
 * fields after the spread, or the values from here would win.
 */
const program = (programName: string, hours: number, minutes: number, isOnWorkingDays: boolean): ScheduledProgram => {
  const frequency = isOnWorkingDays ? WhFrequency.FROM_MONDAY_TO_FRIDAY : WhFrequency.WEEKEND;
  const days = (isOnWorkingDays ? WORKING_DAYS : WEEKEND_DAYS).map(String);
  return { programName, hours, minutes, days, frequency, frequencyName: frequency };
};

// What a lived-in home has planned. It all rests: no appliance starts under the hands of whoever is trying it out.

export const firstPrograms: Readonly<Record<string, readonly ScheduledProgram[] | undefined>> = {
  WH: [
    { ...program('PROGRAMS.WH.NORMAL', 5, 45, true), temperature: 60 },
    { ...program('PROGRAMS.WH.MAX', 8, 0, false), temperature: 75 },
  ],
  RVC: [
    {
      ...program('PROGRAMS.RVC.AUTO', 10, 0, true),
      options: { powerMode: '2' },
      frequency: RobotFrequency.ON_DAYS,
      frequencyName: RobotFrequency.ON_DAYS,
    },
  ],
};

/**
 * Unlike the programs above, this one has an end as well as a start.
 */
export const firstUnitSchedule: AirConditionerSchedule = {
  scheduledProgram: 'PROGRAMS.AC.IOT_COOL',
  setupStart: { parameters: { tempSel: '25', windSpeed: '5' } },
  frequency: 'weekly',
  days: WORKING_DAYS,
  start: '17:30',
  end: '22:00',
};

import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { isOfUnit } from '@/appliances/model/laundryUnits';
import { specialProgramKeys as keys } from '@/appliances/model/phases/specialPrograms';

const checkUps = new Set<string | undefined>([
  keys.CHECKUP,
  keys.CHECKUP_TD,
  keys.CHECKUP_LC_WM,
  keys.CHECKUP_LC_TD,
  keys.PLOVENDAR_CHECKUP,
  keys.CHECKUP_DW,
]);
const drumCleanings = new Set<string | undefined>([keys.AUTOCLEAN, keys.AUTOCLEAN_LC, keys.AUTOCLEAN_SD]);

export const isCheckUpCycle = (programName: string | undefined) => checkUps.has(programName);

export const isCheckUpDrumCleaningCycle = (programName: string | undefined) =>
  checkUps.has(programName) || drumCleanings.has(programName);

/** Whether laundry or dishes would come to harm in the program, or disturb it. */
export const runsEmpty = (programName: string | undefined) =>
  isCheckUpDrumCleaningCycle(programName) || programName === 'PROGRAMS.DW.DISHWASHER_CARE';

/** The key of an appliance's check-up program; for a laundry centre, that of the given unit. */
export const checkUpProgramOf = (commands: ApplianceCommands | undefined, unit = '') =>
  Object.entries(commands?.startProgram ?? {}).find(
    ([name, program]) =>
      /check_?up/i.test(name) &&
      isOfUnit(name, unit) &&
      program?.ancillaryParameters?.programFamily?.enumValues?.includes('diagnostic'),
  )?.[0];

export const isRunningProgramCheckup = (commands: ApplianceCommands | undefined, programName: string | undefined) =>
  programName !== undefined && checkUpProgramOf(commands) === programName;

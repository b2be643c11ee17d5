import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceCommands, CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { isAC } from '@/appliances/model/ApplianceType';
import { mapCommandParameters } from '@/appliances/model/commandValues';
import { HPWHMachMode } from '@/appliances/model/machineModes';
import { isProgramNameUV } from './acPrograms';
import { isRemoteVisible } from './programRules';

export const isOfFamily = (program: CommandDefinition | undefined, family: 'standard' | 'maintenance') =>
  !!program?.ancillaryParameters?.programFamily?.enumValues?.includes(family);

/**
 * Whether the program is the holiday of a heat-pump water heater. Without its dates that would never end, so it's
 * offered nowhere else than on its own page.
 */
export const isHolidayProgram = (applianceType: string | undefined, program: CommandDefinition | undefined) =>
  applianceType === 'HW' && mapCommandParameters(program?.parameters).machMode === HPWHMachMode.VAC;

/** The programs that a schedule form offers, each with its own values. */
export function filterProgramsList(
  commands: ApplianceCommands | undefined,
  isAll: boolean,
  appliance: Pick<Appliance, 'applianceTypeName' | 'unitConfiguration'> | undefined,
  isAllButMaintenance = false,
) {
  const outdoorUnit = appliance?.unitConfiguration;
  function isOffered(name: string, program: CommandDefinition | undefined) {
    // While nobody has told the outdoor unit, it rules out nothing here.
    const isVisible = outdoorUnit
      ? isRemoteVisible(program, outdoorUnit)
      : String(program?.ancillaryParameters?.remoteVisible?.fixedValue) === '1';
    if (!isVisible) return false;
    if (isHolidayProgram(appliance?.applianceTypeName, program)) return false;
    if (isAllButMaintenance) return !isOfFamily(program, 'maintenance');
    if (!isAC(appliance?.applianceTypeName)) return true;
    return isOfFamily(program, 'standard') && !isOfFamily(program, 'maintenance') && !isProgramNameUV(name);
  }
  return Object.entries(commands?.startProgram ?? {})
    .filter(([name, program]) => isAll || isOffered(name, program))
    .map(([programName, program]) => ({ programName, parameters: mapCommandParameters(program?.parameters) }));
}

const scenarios: Readonly<Record<string, string | undefined>> = {
  'PROGRAMS.AC.IOT_COOL': 'SUMMER',
  'PROGRAMS.AC.IOT_HEAT': 'WINTER',
  'PROGRAMS.AC.IOT_SELF_CLEAN': 'MAINTENANCE',
};

/** The text keys for an air conditioner's solar scenario; empty for a program without texts of its own. */
export function scenarioProgramName(programName: string) {
  const kind = scenarios[programName];
  return kind
    ? {
        title: `AC.PROGRAMS_SCENARIOS.${kind}_SCENARIO_TITLE`,
        subtitle: `AC.PROGRAMS_SCENARIOS.${kind}_SCENARIO_DESCRIPTION`,
      }
    : { title: '', subtitle: '' };
}

import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceCommands, CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { isAC } from '@/appliances/model/ApplianceType';
import { mapCommandParameters } from '@/appliances/model/commandValues';
import { isProgramNameUV } from './acPrograms';

export const isOfFamily = (program: CommandDefinition | undefined, family: 'standard' | 'maintenance') =>
  !!program?.ancillaryParameters?.programFamily?.enumValues?.includes(family);

/** The programs that a schedule form offers, each with its own values. */
export function filterProgramsList(
  commands: ApplianceCommands | undefined,
  isAll: boolean,
  appliance: Pick<Appliance, 'applianceTypeName'> | undefined,
  isAllButMaintenance = false,
) {
  function isOffered(name: string, program: CommandDefinition | undefined) {
    if (String(program?.ancillaryParameters?.remoteVisible?.fixedValue) !== '1') return false;
    if (isAllButMaintenance) return !isOfFamily(program, 'maintenance');
    if (!isAC(appliance?.applianceTypeName)) return true;
    return isOfFamily(program, 'standard') && !isOfFamily(program, 'maintenance') && !isProgramNameUV(name);
  }
  return Object.entries(commands?.startProgram ?? {})
    .filter(([name, program]) => isAll || isOffered(name, program))
    .map(([programName, program]) => ({ programName, parameters: mapCommandParameters(program?.parameters) }));
}

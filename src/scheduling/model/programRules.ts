import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { INSTALLATION_TYPE, ruleTableOf } from '@/programs/engine/model/tresk/programRules';
import { entryAt } from '@/programs/engine/model/values';

const visibilityByUnit = (program: CommandDefinition | undefined) =>
  entryAt(ruleTableOf(program), 'remoteVisible', INSTALLATION_TYPE);

/** Some programs are only available with certain outdoor units, and never while the outdoor unit is unknown. */
export function isRemoteVisible(program: CommandDefinition | undefined, unitConfiguration: string | undefined) {
  const { fixedValue, defaultValue } = program?.ancillaryParameters?.remoteVisible ?? {};
  if (String(defaultValue) === '1') return true;
  const byInstallation = visibilityByUnit(program);
  if (!byInstallation) return String(fixedValue) === '1';
  if (!unitConfiguration) return false;
  return Number(entryAt(byInstallation, unitConfiguration, 'fixedValue') ?? fixedValue) === 1;
}

/** Whether a program is hidden for no other reason than that nobody has told the outdoor unit. */
export const awaitsOutdoorUnit = (program: CommandDefinition | undefined, unitConfiguration: string | undefined) =>
  !unitConfiguration && !isRemoteVisible(program, undefined) && !!visibilityByUnit(program);

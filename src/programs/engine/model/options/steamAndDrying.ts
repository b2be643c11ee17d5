import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { isTD } from '@/appliances/model/ApplianceType';
import { DRY_KEYS } from '../definitions';
import type { ProgramCommand } from '../ProgramCommand';
import { isOn, OFF } from '../values';

export const getIsDryType = (program: CommandDefinition | undefined, type: string | undefined) =>
  isTD(type) || Boolean(program?.ancillaryParameters?.dryType && DRY_KEYS.some((key) => program.parameters?.[key]));

/** A command that dries by level has no drying time to show. */
export const rightDryTimeValue = ({ command: { parameters } }: ProgramCommand, dryTime: string | undefined) =>
  isOn(parameters.dryLevel) ? OFF : ([parameters.dryTimeMM, dryTime].find(isOn) ?? OFF);

/** Of the switch between steam (0) and drying (1). */
export function getSelectedIndexMainOptions(
  selected: ProgramCommand,
  dryLevel?: string,
  dryTime?: string,
  dryOn = false,
) {
  if (isOn(selected.command.parameters.steamLevel)) return 0;
  return dryOn && (isOn(dryLevel) || isOn(dryTime)) ? 1 : undefined;
}

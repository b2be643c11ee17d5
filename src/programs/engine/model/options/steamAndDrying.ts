import type { ProgramCommand } from '../ProgramCommand';
import { isOn, OFF } from '../values';

/** A command that dries by level has no drying time to show. */
export const rightDryTimeValue = ({ command: { parameters } }: ProgramCommand, dryTime: string | undefined) =>
  isOn(parameters.dryLevel) ? OFF : ([parameters.dryTimeMM, dryTime].find(isOn) ?? OFF);

/** The selected index of the switch between steam (0) and drying (1). */
export function getSelectedIndexMainOptions(
  selected: ProgramCommand,
  dryLevel?: string,
  dryTime?: string,
  dryOn = false,
) {
  if (isOn(selected.command.parameters.steamLevel)) return 0;
  return dryOn && (isOn(dryLevel) || isOn(dryTime)) ? 1 : undefined;
}

/*
 * Sets best ironing and the dry level to suit a switch of anticrease, and returns what `callback`
 * makes of the changed copy. Anticrease itself isn't set here.
 */
import { withParameters, type ProgramCommand } from '../ProgramCommand';
import { OFF, ON } from '../values';

/** Anticrease takes the place of best ironing, unless that is to be kept. */
export function functionAnticrease<Result>(
  isSwitchedOn: boolean,
  selected: ProgramCommand,
  callback: (changed: ProgramCommand) => Result,
  hasBestIroning: boolean,
  fallbackDryLevel: string | undefined,
  _ignored?: unknown,
  keeps = false,
): Result {
  const { bestIroning, dryLevel } = selected.command.parameters;
  const otherwise = !isSwitchedOn && hasBestIroning ? ON : OFF;
  // An empty dry level takes the fallback too, but "0" stays.
  return callback(
    withParameters(selected, { bestIroning: keeps ? bestIroning : otherwise, dryLevel: dryLevel || fallbackDryLevel }),
  );
}

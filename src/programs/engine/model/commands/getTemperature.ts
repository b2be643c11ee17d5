/*
 * Picks the temperature to show: the command's own value goes before the program's default, fixed
 * value and span, in that order.
 */
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import type { ProgramCommand } from '../ProgramCommand';
import { firstGiven, isGiven } from '../values';

/** The temperature on a program's card: a number, or a span such as "20-60". */
export function getTemperature(selected: ProgramCommand | undefined, program: CommandDefinition | undefined) {
  const { defaultValue, fixedValue, minimumValue, maximumValue } = program?.ancillaryParameters?.temp ?? {};
  const { parameters, ancillaryParameters } = selected?.command ?? {};
  // Without a minimum this is false, which avoids a text such as "undefined-undefined".
  const span = isGiven(minimumValue) && `${minimumValue}-${maximumValue}`;
  return firstGiven(ancillaryParameters?.temp, parameters?.temp, defaultValue, fixedValue, span);
}

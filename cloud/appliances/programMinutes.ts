import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { getCycleDurationInSelection } from '@/appliances/model/durations/getCycleDurationInSelection';
import type { Status } from './HomeAppliance';

/** The time that the app tells before the start. */
export function laundryMinutes(program: CommandDefinition, values: Status) {
  const { programType } = program.ancillaryParameters ?? {};
  const ancillaries = { programType: programType?.fixedValue ?? programType?.defaultValue };
  return getCycleDurationInSelection(undefined, values, ancillaries, program) ?? 0;
}

/** For programs that carry their time in one of their values. */
export const minutesIn =
  (name: string, perMinute = 1) =>
  (_: CommandDefinition, values: Status) =>
    Math.ceil(Number(values[name]) / perMinute);

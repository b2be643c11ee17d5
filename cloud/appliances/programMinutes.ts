import type { CommandDefinition, ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import type { Status } from './HomeAppliance';

interface RemainingTimes {
  remainingTime?: ParameterDefinition;
  dryLevel?: Record<string, number>;
  dryTimeMM?: Record<string, number>;
}

const valueOf = (definition: ParameterDefinition | undefined) => definition?.fixedValue ?? definition?.defaultValue;

/** Washing takes the program's own time. The chosen drying follows it, or is all that a drying program does. */
export function laundryMinutes({ remainingTimes = {}, ancillaryParameters }: CommandDefinition, values: Status) {
  const { remainingTime, dryLevel, dryTimeMM } = remainingTimes as RemainingTimes;
  const drying = dryTimeMM?.[values.dryTimeMM ?? ''] ?? dryLevel?.[values.dryLevel ?? ''];
  const own = Number(valueOf(remainingTime)) || 0;
  return valueOf(ancillaryParameters?.programType) === 'D' ? (drying ?? own) : own + (drying ?? 0);
}

/** For programs that carry their time in one of their values. */
export const minutesIn =
  (name: string, perMinute = 1) =>
  (_: CommandDefinition, values: Status) =>
    Math.ceil(Number(values[name]) / perMinute);

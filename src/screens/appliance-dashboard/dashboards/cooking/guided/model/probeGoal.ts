import type { ParameterDefinition } from '@/appliances/model/ApplianceCommands';

const USUAL_GOAL = 40;

const boundOf = (value: unknown, otherwise: number) => Number.parseInt(String(value), 10) || otherwise;

/** The values of the wheel for a microwave's probe, in °C. */
export function probeGoal(definition: ParameterDefinition | undefined) {
  const min = boundOf(definition?.minimumValue, 30);
  const max = boundOf(definition?.maximumValue, 90);
  return { min, max, initial: USUAL_GOAL < min || USUAL_GOAL > max ? min : USUAL_GOAL };
}

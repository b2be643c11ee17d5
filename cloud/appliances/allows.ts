import type { ParameterDefinition } from '@/appliances/model/ApplianceCommands';

/** Whether an appliance takes this value for a parameter. What a definition leaves open is allowed. */
export function allows({ typology, ...is }: ParameterDefinition, value: string): boolean {
  if (typology === 'enum' && is.enumValues) return is.enumValues.some((allowed) => String(allowed) === value);
  if (typology !== 'range') return true;
  const number = Number(value);
  return number >= Number(is.minimumValue ?? number) && number <= Number(is.maximumValue ?? number);
}

import type { ParameterDefinition } from '@/appliances/model/ApplianceCommands';

/** Whether an appliance takes this value for a parameter. What a definition leaves open is allowed. */
export function allows({ typology, ...is }: ParameterDefinition, value: string | number): boolean {
  if (typology === 'enum' && is.enumValues) return is.enumValues.some((allowed) => String(allowed) === String(value));
  if (typology !== 'range') return true;
  const number = Number(value);
  return number >= Number(is.minimumValue ?? number) && number <= Number(is.maximumValue ?? number);
}

/** Whether a program can be started with this value. */
export const isOffered = (definition: ParameterDefinition, value: string | number) =>
  definition.typology === 'fixed' ? String(value) === String(definition.fixedValue) : allows(definition, value);

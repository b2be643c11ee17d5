import type { ShadowParameter, ShadowParameters } from './Appliance';
import type { ParameterName } from './ParameterName';

type AnyParameters = Readonly<Record<string, ShadowParameter | undefined>>;

/**
 * Reads a parameter whose name comes from data, such as a program's definition. For constant names access the record
 * directly.
 */
export const parameterOf = (parameters: ShadowParameters | undefined, name: string) =>
  (parameters as AnyParameters | undefined)?.[name];

/** The values alone, by name. */
export const valuesIn = (parameters: ShadowParameters | undefined): { [Name in ParameterName]?: string } =>
  Object.fromEntries(Object.entries(parameters ?? {}).map(([name, value]) => [name, value?.parNewVal]));

import type { ShadowParameter, ShadowParameters } from './Appliance';

type AnyParameters = Readonly<Record<string, ShadowParameter | undefined>>;

/**
 * Reads a parameter whose name comes from data, such as a program's definition. For constant names access the record
 * directly.
 */
export const parameterOf = (parameters: ShadowParameters | undefined, name: string) =>
  (parameters as AnyParameters | undefined)?.[name];

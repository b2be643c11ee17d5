import type { ShadowParameter, ShadowParameters } from './Appliance';

type AnyParameters = Readonly<Record<string, ShadowParameter | undefined>>;

/** For a name that comes from data, such as a program's definition. One that stands in the code is read directly. */
export const parameterOf = (parameters: ShadowParameters | undefined, name: string) =>
  (parameters as AnyParameters | undefined)?.[name];

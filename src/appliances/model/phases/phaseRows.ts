import type { ShadowParameter } from '../Appliance';
import type { ParameterName } from '../ParameterName';
import type { Phase } from './Phase';

/** The phase that applies if these parameters have these values. The first matching row counts. */
export interface PhaseRow {
  when: { readonly [Name in ParameterName]?: string };
  phase: Phase;
}

/** Matches any value except undefined, an empty string and "0". */
export const ANY = '*';

/** A row for each value of a parameter. */
export const rowsBy = (
  parameter: ParameterName,
  phases: Readonly<Record<string, Phase>>,
  also: PhaseRow['when'] = {},
) => Object.entries(phases).map(([value, phase]): PhaseRow => ({ when: { [parameter]: value, ...also }, phase }));

/** Reads a parameter, with the prefix of a unit where necessary. */
export type Read = (name: string) => ShadowParameter | undefined;

export const isSet = (value: string | undefined) => value !== undefined && value !== '' && value !== '0';

export const phaseFromRows = (rows: readonly PhaseRow[], read: Read) =>
  rows.find(({ when }) =>
    Object.entries(when).every(([name, value]) => {
      const current = read(name)?.parNewVal;
      return value === ANY ? isSet(current) : current === value;
    }),
  )?.phase;

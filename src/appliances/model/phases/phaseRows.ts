import type { ShadowParameter } from '../Appliance';
import type { ParameterName } from '../ParameterName';
import type { Phase } from './Phase';

/** An appliance whose parameters have these values is in this phase. The first row that fits counts. */
export interface PhaseRow {
  when: { readonly [Name in ParameterName]?: string };
  phase: Phase;
}

/** In a row: any value but none, an empty one and "0". */
export const ANY = '*';

/** A row for each value of a parameter. */
export const rowsBy = (
  parameter: ParameterName,
  phases: Readonly<Record<string, Phase>>,
  also: PhaseRow['when'] = {},
) => Object.entries(phases).map(([value, phase]): PhaseRow => ({ when: { [parameter]: value, ...also }, phase }));

/** Reads parameters by their name, or by that of one unit of a combined appliance. */
export type Read = (name: string) => ShadowParameter | undefined;

export const isSet = (value: string | undefined) => value !== undefined && value !== '' && value !== '0';

export const phaseFromRows = (rows: readonly PhaseRow[], read: Read) =>
  rows.find(({ when }) =>
    Object.entries(when).every(([name, value]) => {
      const current = read(name)?.parNewVal;
      return value === ANY ? isSet(current) : current === value;
    }),
  )?.phase;

import type { ShadowParameters } from '../Appliance';

/** An appliance whose parameters have these values is in this phase. The first row that fits counts. */
export interface PhaseRow {
  when: Readonly<Record<string, string>>;
  phase: string;
}

/** In a row: any value but none, an empty one and "0". */
export const ANY = '*';

/** A row for each value of a parameter. */
export const rowsBy = (parameter: string, phases: Readonly<Record<string, string>>, also: PhaseRow['when'] = {}) =>
  Object.entries(phases).map(([value, phase]): PhaseRow => ({ when: { [parameter]: value, ...also }, phase }));

/** Reads parameters by their name, or by that of one unit of a combined appliance. */
export type Read = (name: string) => ShadowParameters[string];

export const isSet = (value: string | undefined) => value !== undefined && value !== '' && value !== '0';

export const phaseFromRows = (rows: readonly PhaseRow[], read: Read) =>
  rows.find(({ when }) =>
    Object.entries(when).every(([name, value]) => {
      const current = read(name)?.parNewVal;
      return value === ANY ? isSet(current) : current === value;
    }),
  )?.phase;

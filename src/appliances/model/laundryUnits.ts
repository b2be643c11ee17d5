import type { Appliance } from './Appliance';
import { isLC } from './ApplianceType';
import { unitThatCounts } from './phases/getApplianceStatus';

/** A unit of a laundry centre, which is also the prefix of its parameter names. */
export type LaundryUnit = 'WM' | 'TD';

/** The values of a laundry centre without the unit's prefix. */
export const withoutUnit = <Value>(values: Readonly<Record<string, Value>>): Record<string, Value> =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [name.replace(/^(WM|TD)/, ''), value]));

export const unitOfProgram = (programName: string): LaundryUnit =>
  /^PROGRAMS\.(LC\.TD_|TD\.)/.test(programName) ? 'TD' : 'WM';

/** Without a unit every program is the appliance's own. */
export const isOfUnit = (programName: string, unit: string) => !unit || unitOfProgram(programName) === unit;

/** The unit that is currently shown, or else the one that matters more. An empty string for other appliances. */
export function unitInSight(appliance: Appliance | undefined): LaundryUnit | '' {
  if (!appliance || !isLC(appliance.applianceTypeName)) return '';
  return appliance.unitName ?? unitThatCounts(appliance.lastShadow?.parameters ?? {}, appliance).unit;
}

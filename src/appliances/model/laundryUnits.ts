import type { Appliance } from './Appliance';
import { getAllErrorCodes } from './applianceErrors';
import { isLC } from './ApplianceType';
import { unitThatCounts } from './phases/getApplianceStatus';

/** A unit of a laundry centre, which is also the prefix of its parameter names. */
export type LaundryUnit = 'WM' | 'TD';

/** The values of a laundry centre without the unit's prefix. */
export const withoutUnit = <Value>(values: Readonly<Record<string, Value>>): Record<string, Value> =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [name.replace(/^(WM|TD)/, ''), value]));

/** The values under the names of a laundry centre's unit, as the cloud keeps and sends them. */
export const namedForUnit = <Value>(unit: string, values: Readonly<Record<string, Value>>): Record<string, Value> =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [unit + name, value]));

export const unitOfProgram = (programName: string): LaundryUnit =>
  /^PROGRAMS\.(LC\.TD_|TD\.)/.test(programName) ? 'TD' : 'WM';

/** Without a unit every program is the appliance's own. */
export const isOfUnit = (programName: string, unit: string) => !unit || unitOfProgram(programName) === unit;

/** The unit that is currently shown, or else the one that matters more. An empty string for other appliances. */
export function unitInSight(appliance: Appliance | undefined): LaundryUnit | '' {
  if (!appliance || !isLC(appliance.applianceTypeName)) return '';
  return appliance.unitName ?? unitThatCounts(appliance.lastShadow?.parameters ?? {}, appliance).unit;
}

/** The reported errors; of a laundry centre, those of the unit in sight, as the same code means something else there. */
export const errorCodesInSight = (appliance: Appliance | undefined) =>
  getAllErrorCodes(appliance, unitInSight(appliance));

/** The type that explains these errors: a laundry centre's dryer has those of any other dryer. */
export const typeInSight = (appliance: Appliance) =>
  unitInSight(appliance) === 'TD' ? 'TD' : appliance.applianceTypeName;

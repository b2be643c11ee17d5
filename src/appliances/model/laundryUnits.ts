import type { Appliance } from './Appliance';
import { isLC } from './ApplianceType';
import { applianceTypeRunningMachMode } from './phases/applianceTypeRunningMachMode';

const units = ['WM', 'TD'] as const;
/** A unit of a laundry centre, which is also the prefix of its parameter names. */
export type LaundryUnit = (typeof units)[number];

/** The values of a laundry centre without the unit's prefix. */
export const withoutUnit = <Value>(values: Readonly<Record<string, Value>>): Record<string, Value> =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [name.replace(/^(WM|TD)/, ''), value]));

export const unitOfProgram = (programName: string): LaundryUnit =>
  programName.startsWith('PROGRAMS.TD.') ? 'TD' : 'WM';

/** Without a unit every program is the appliance's own. */
export const isOfUnit = (programName: string, unit: string) => !unit || unitOfProgram(programName) === unit;

/** The unit that is currently shown, or else the running one. An empty string for other appliances. */
export function unitInSight(appliance: Appliance | undefined): LaundryUnit | '' {
  if (!appliance || !isLC(appliance.applianceTypeName)) return '';
  const { applianceTypeName: type, unitName, lastShadow } = appliance;
  const isAtWork = (unit: LaundryUnit) =>
    applianceTypeRunningMachMode(lastShadow?.parameters?.[`${unit}machMode`]?.parNewVal ?? '', type);
  return unitName ?? units.find(isAtWork) ?? 'WM';
}

import type { Appliance } from './Appliance';
import { isLC } from './ApplianceType';
import { applianceTypeRunningMachMode } from './phases/applianceTypeRunningMachMode';

const units = ['WM', 'TD'] as const;
/** A unit of a laundry centre, which puts its name before that of its parameters. */
export type LaundryUnit = (typeof units)[number];

/** Values of a laundry centre under the names that other appliances give them. */
export const withoutUnit = <Value>(values: Readonly<Record<string, Value>>): Record<string, Value> =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [name.replace(/^(WM|TD)/, ''), value]));

export const unitOfProgram = (programName: string): LaundryUnit =>
  programName.startsWith('PROGRAMS.TD.') ? 'TD' : 'WM';

/** Without a unit every program is the appliance's own. */
export const isOfUnit = (programName: string, unit: string) => !unit || unitOfProgram(programName) === unit;

/** The unit that its owner is looking at, else the one at work. Empty for every other appliance. */
export function unitInSight(appliance: Appliance | undefined): LaundryUnit | '' {
  if (!appliance || !isLC(appliance.applianceTypeName)) return '';
  const { applianceTypeName: type, unitName, lastShadow } = appliance;
  const isAtWork = (unit: LaundryUnit) =>
    applianceTypeRunningMachMode(lastShadow?.parameters?.[`${unit}machMode`]?.parNewVal ?? '', type);
  return unitName ?? units.find(isAtWork) ?? 'WM';
}

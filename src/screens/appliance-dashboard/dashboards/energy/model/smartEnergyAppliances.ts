import { isAC, isAW, isDW, isTD, isWD, isWM } from '@/appliances/model/ApplianceType';

export const smartEnergyAppliances = [
  { key: 'washing', label: 'GLOBALS.APPLIANCES_NAME.WM', icon: 'IconApplianceWM' },
  { key: 'dryer', label: 'GLOBALS.APPLIANCES_NAME.TD', icon: 'IconApplianceWM' },
  { key: 'washer-dryer', label: 'GLOBALS.APPLIANCES_NAME.WD', icon: 'IconApplianceWM' },
  { key: 'heat-pump', label: 'ATW.STATISTICS.HEAT_PUMP', icon: 'IconApplianceHW' },
  { key: 'dishwasher', label: 'DW.NAME', icon: 'IconApplianceDW' },
] as const;

const icons = new Map([
  ['DW', 'IconApplianceDW'],
  ['AW', 'IconApplianceAW'],
  ['HW', 'IconApplianceHW'],
  ['AC', 'IconApplianceAc'],
] as const);

export const scenarioIconOf = (type: string | undefined) =>
  [...icons].find(([known]) => known === type)?.[1] ?? 'IconApplianceWM';

/** The types for which the inverter starts a single program on a given day. */
export const takesScenario = (type: string) => [isWM, isWD, isTD, isDW].some((is) => is(type));

/** The types that the inverter controls daily by a rule. */
export const takesRule = (type: string) => isAC(type) || isAW(type) || type === 'HW';

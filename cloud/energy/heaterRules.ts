import { HPWHMachMode } from '@/appliances/model/machineModes';
import type { HomeAppliance, Status } from '../appliances/HomeAppliance';
import type { Command } from '../appliances/Simulation';
import { isOn } from '../appliances/usualBehaviours';

interface HeaterRule {
  /** The status parameters for the water's current and target temperature. */
  measured: string;
  wanted: string;
  degrees: string;
  isOnHoliday: (status: Status) => boolean;
}

/** Heaters for which the inverter has a rule of its own: with much solar power they heat water in advance. */
const heaterRules: Readonly<Record<string, HeaterRule | undefined>> = {
  HW: {
    measured: 'temp',
    wanted: 'tempSel',
    degrees: '65',
    isOnHoliday: ({ machMode }) => machMode === HPWHMachMode.VAC,
  },
  AW: {
    measured: 'tempDhw',
    wanted: 'tempSelDhw',
    degrees: '60',
    isOnHoliday: ({ holidayMode }) => isOn(holidayMode),
  },
};

export const SUN_IS_HIGH = '11:00';
export const SUN_IS_LOW = '16:00';

const ruleFor = ({ record }: HomeAppliance) => heaterRules[record.applianceTypeName];

export const isHeater = (applianceType: string | undefined) => !!heaterRules[applianceType ?? ''];

/** Heaters that are off or on holiday are left alone. */
export const canStoreHeat = (heater: HomeAppliance) =>
  isOn(heater.status.onOffStatus) && ruleFor(heater)?.isOnHoliday(heater.status) === false;

/** The heaters' own target temperatures, while the rule sets another one. */
const former = new WeakMap<HomeAppliance, string>();

const setTarget = (heater: HomeAppliance, degrees: string | undefined): Command => ({
  commandName: 'setParameters',
  parameters: { [ruleFor(heater)?.wanted ?? '']: degrees },
});

export function storeHeat(heater: HomeAppliance): Command {
  const { wanted = '', degrees } = ruleFor(heater) ?? {};
  former.set(heater, heater.status[wanted] ?? '');
  return setTarget(heater, degrees);
}

/** False if a person has set another temperature since, which is then kept. */
export function hasRuleTemperature(heater: HomeAppliance) {
  const { wanted = '', degrees } = ruleFor(heater) ?? {};
  return former.has(heater) && heater.status[wanted] === degrees;
}

/** Whether the water is still below the rule's temperature. */
export const isStoringHeat = (heater: HomeAppliance) =>
  hasRuleTemperature(heater) &&
  Number(heater.status[ruleFor(heater)?.measured ?? '']) < Number(ruleFor(heater)?.degrees);

export function endStoring(heater: HomeAppliance): Command {
  const own = former.get(heater);
  former.delete(heater);
  return setTarget(heater, own);
}

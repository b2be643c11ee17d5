import { translate } from '@/app/core/translate';
import { withUnit } from '@/app/core/units';
import { WashingTypes } from '@/appliances/model/durations/WashingTypes';
import { stringIsNumeric } from './stringIsNumeric';

type Values = Readonly<Record<string, unknown>>;

interface Cycle {
  /** For a laundry centre, the type of its unit. */
  applianceType?: string;
  parameters?: Values;
  /** Plain values, not definitions. */
  ancillaryParameters?: Values;
  washingType?: string;
}

const notDefined = () => translate('GLOBALS.GENERAL.NOT_DEFINED');
const asText = (load: unknown) => (stringIsNumeric(load) ? String(load) : notDefined());

/** The load depends on the type of program, as a drum can dry less than it can wash. */
const loadNames = new Map<unknown, string>([
  [WashingTypes.WASH_DRY, 'suggestedLoadWD'],
  [WashingTypes.WASH_PLUS_DRY, 'suggestedLoadWD'],
  [WashingTypes.WASH_PLUS_DRY_PLUS_STEAM, 'suggestedLoadWD'],
  [WashingTypes.WASH, 'suggestedLoadW'],
  [WashingTypes.DRY, 'suggestedLoadD'],
  [WashingTypes.SD, 'suggestedLoadD'],
]);

/** The load in kg, without the unit. */
export function getSuggestedLoadWmWd({ ancillaryParameters = {}, washingType }: Cycle): string {
  const name = loadNames.get(washingType || ancillaryParameters.programType);
  return asText(name && ancillaryParameters[name]);
}

export function paseLoadCapacityDW(load: unknown): string {
  const [half, full] = [translate('DW.CAPACITY.HALF'), translate('DW.CAPACITY.FULL')];
  if ([half, 'HALF', 'RL50', '1'].includes(String(load))) return half;
  return [full, 'FULL', 'RL100', '0'].includes(String(load)) ? full : notDefined();
}

/** Programs without the half load option are for a full load. */
export const getSuggestedLoadDw = (ancillaryParameters: Values = {}, parameters: Values = {}) =>
  paseLoadCapacityDW(parameters.halfLoad ?? ancillaryParameters.halfLoad ?? 'FULL');

export function getCycleLoadCapacity(cycle: Cycle): string {
  const { applianceType, ancillaryParameters, parameters } = cycle;
  if (applianceType === 'DW') return getSuggestedLoadDw(ancillaryParameters, parameters);
  if (applianceType === 'TD') return asText(ancillaryParameters?.suggestedLoadD);
  return applianceType === 'WM' || applianceType === 'WD' ? getSuggestedLoadWmWd(cycle) : notDefined();
}

/** "2.5 kg", or a dishwasher's load in words; undefined if it isn't known, as for a program that runs empty. */
export function getLoadCapacityWithKg(load: string): string | undefined {
  if (load === notDefined()) return undefined;
  return stringIsNumeric(load) ? withUnit(load, 'kg', 1) : load;
}

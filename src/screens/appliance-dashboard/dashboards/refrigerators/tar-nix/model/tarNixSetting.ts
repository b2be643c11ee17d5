import type { FoodCategory, SuggestionEntry } from '@/services/model/records/foodRecords';
import { getTempSel } from '../../model/getTempSel';
import type { RefrigeratorStatus } from '../../model/RefrigeratorStatus';
import type { RefrigeratorZone } from '../../model/RefrigeratorZone';
import { modesOfZone, valuesOfMode } from '../../model/zoneModes';
import { adviceOfTable, type Room } from './advice';

const withFixedTemperature = new Set<string | undefined>([
  'ZERO_FRESH',
  'COOL_DRINK',
  'FRUIT_AND_VEG',
  'CHEESE',
  'QUICK_COOL',
  'CHILLER',
]);

export interface TarNixChoice {
  mode?: string;
  /** The temperature for the pro variant, or for a mode without its own. */
  celsius?: string | number;
}

/** The temperature that a choice sets the TarNix room to. */
export function celsiusOf(status: RefrigeratorStatus, zone: RefrigeratorZone, { mode, celsius }: TarNixChoice) {
  const hasOwn = !status.hasTarNixProEnabled && withFixedTemperature.has(mode);
  const program = hasOwn ? status.programs[`PROGRAMS.REF.${mode}`] : undefined;
  return (program && valuesOfMode(program, zone)[getTempSel(zone)]) ?? celsius;
}

export const roomOf = (
  status: RefrigeratorStatus,
  zone: RefrigeratorZone,
  temperatureMatrix: readonly SuggestionEntry[],
): Room => ({
  temperatureMatrix,
  seriesVersion: status.seriesVersion,
  hasCheeseProgram: modesOfZone(status, zone, 'VISUAL_ZONE').some(({ commandType }) => commandType === 'CHEESE'),
  hasTarNixPro: status.hasTarNixProEnabled,
});

/**
 * Whether the TarNix room is still set to what was suggested for this food: it can also be set at the appliance. What the
 * service has suggested beyond the table isn't known any more, and counts.
 */
export function isSetFor(
  food: readonly FoodCategory[],
  status: RefrigeratorStatus,
  temperatureMatrix: readonly SuggestionEntry[],
) {
  const zone = status.vtRoomTarNix;
  if (!zone || food.length === 0 || temperatureMatrix.length === 0) return false;
  const advice = adviceOfTable(food, roomOf(status, zone, temperatureMatrix));
  return !advice || Number(celsiusOf(status, zone, advice)) === Number(status.values[getTempSel(zone)]);
}

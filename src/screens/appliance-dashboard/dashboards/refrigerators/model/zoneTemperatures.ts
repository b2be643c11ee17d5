import { numberOf } from '@/app/core/units';
import type { ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import { RefrigeratorSeriesVersion } from '@/appliances/model/series';
import { getTempSel } from './getTempSel';
import { isUpright595, type RefrigeratorStatus } from './RefrigeratorStatus';
import type { RefrigeratorZone } from './RefrigeratorZone';

/** The values for a temperature picker, in whole °C. */
export interface ZoneTemperatureValues {
  minTemp?: number;
  maxTemp?: number;
  selectedTemp?: number;
  /** Set if the zone only supports these temperatures. */
  customTemps?: readonly number[];
  /**
   * The parameter to set. Undefined if the appliance hasn't defined its values: the range is then a guess, and nothing
   * may be sent.
   */
  parameter?: string;
}

const MANUAL_TAR_NIX = [0, 3, 5];

/** The values that a parameter allows, and its name if they are known. */
function allowedBy(
  description: ParameterDefinition | undefined,
  parameter: string,
  customTemps = description?.enumValues?.flatMap((value) => numberOf(value) ?? []),
): ZoneTemperatureValues {
  const minTemp = customTemps?.[0] ?? numberOf(description?.minimumValue);
  const maxTemp = customTemps?.at(-1) ?? numberOf(description?.maximumValue);
  const isKnown = minTemp !== undefined && maxTemp !== undefined;
  return { minTemp, maxTemp, customTemps, parameter: isKnown ? parameter : undefined };
}

/** The default: everything as defined by the appliance. */
export function zoneTemperatures(
  status: RefrigeratorStatus,
  zone: RefrigeratorZone,
  parameter = getTempSel(zone),
): ZoneTemperatureValues {
  const description = status.setParametersCommand?.parameters?.[parameter];
  const selectedTemp = numberOf(status.values[parameter] ?? description?.defaultValue);
  if (!description) return { selectedTemp };
  const isManual = status.hasTarNixManualTemperature && zone === 'vtRoom1';
  return { ...allowedBy(description, parameter, isManual ? MANUAL_TAR_NIX : undefined), selectedTemp };
}

type Fallback = { parameter: string; min?: number; max?: number; selected: number };

function freezerFallback(status: RefrigeratorStatus, zone: RefrigeratorZone): Fallback | undefined {
  if (status.isMonodoorFreezer || status.isPremium) return { parameter: getTempSel(zone), selected: -16 };
  const isOneCabinet =
    status.isUpright ||
    isUpright595(status) ||
    status.seriesVersion === RefrigeratorSeriesVersion.multidoorBrik90kivra7Iw;
  if (isOneCabinet) return { parameter: 'tempSelZ3', min: -24, max: 4, selected: -16 };
  return zone === 'fridge' ? { parameter: 'tempSelZ2', min: -24, max: -15, selected: -18 } : undefined;
}

/** For freezers: fills in values that are missing in the definition. */
export function freezerTemperatures(status: RefrigeratorStatus, zone: RefrigeratorZone): ZoneTemperatureValues {
  const descriptions = status.setParametersCommand?.parameters;
  const fallback = descriptions && freezerFallback(status, zone);
  if (!fallback) return { minTemp: 0, maxTemp: 0, selectedTemp: 0 };
  const allowed = allowedBy(descriptions[fallback.parameter], fallback.parameter);
  return {
    ...allowed,
    minTemp: allowed.minTemp ?? fallback.min,
    maxTemp: allowed.maxTemp ?? fallback.max,
    selectedTemp: numberOf(status.values[fallback.parameter] ?? fallback.selected),
  };
}

export const offeredTemperatures = ({ minTemp = 0, maxTemp = 0, customTemps }: ZoneTemperatureValues) =>
  customTemps?.length
    ? customTemps
    : Array.from({ length: Math.max(maxTemp - minTemp, 0) + 1 }, (_, step) => minTemp + step);

/** A picker's initial value: the current temperature if it's available, otherwise the lowest one. */
export function startingTemperature(temperatures: ZoneTemperatureValues): number {
  const offered = offeredTemperatures(temperatures);
  return offered.find((celsius) => celsius === temperatures.selectedTemp) ?? Math.min(...offered);
}

export function takesTemperature(
  status: RefrigeratorStatus,
  zone: RefrigeratorZone,
  parameter: string,
  celsius: number,
) {
  const temperatures = zoneTemperatures(status, zone, parameter);
  return temperatures.parameter !== undefined && offeredTemperatures(temperatures).includes(celsius);
}

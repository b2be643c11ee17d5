/*
 * Tells which energy sources a heater has and which of them are heating now. Statuses are compared
 * as numbers, so '1' and 1 count alike, and a missing value is never active because it becomes
 * NaN. A source whose parameter isn't reported is left out of the result, while a reported but
 * idle one stays in it as false.
 */
import type { HeaterValues } from './parameters';

/** Some heaters report a string, others a number. */
const isOneOf = (value: string | number | undefined, ...active: number[]) => active.includes(Number(value));

export const isPhotovoltaicPanelActivated = (values: HeaterValues) => isOneOf(values.solarHeatingCurrentStatus, 1);
export const isElectricHeatingActivated = (values: HeaterValues) => isOneOf(values.electricHeatingCurrentStatus, 1);
export const isHeatPumpActivated = (values: HeaterValues) => isOneOf(values.compressorHeatingCurrentStatus, 1);
/**
 * Active at 1 and at 2, unlike the others: '2' gives true, '0' false.
 */
export const isExternalSourceActivated = (values: HeaterValues) => isOneOf(values.externalHeatSource, 1, 2);

/**
 * Each `parameter` must be the one that its `isActivated` reads: the first decides whether a
 * source is listed, the second whether it's true.
 */
const sources = [
  { type: 'HEAT_PUMP', parameter: 'compressorHeatingCurrentStatus', isActivated: isHeatPumpActivated },
  { type: 'ELECTRIC', parameter: 'electricHeatingCurrentStatus', isActivated: isElectricHeatingActivated },
  { type: 'PHOTOVOLTAIC', parameter: 'solarHeatingCurrentStatus', isActivated: isPhotovoltaicPanelActivated },
  { type: 'EXTERNAL', parameter: 'externalHeatSource', isActivated: isExternalSourceActivated },
] as const;

export type EnergySource = (typeof sources)[number]['type'];

/** The energy sources of a heat-pump water heater, and whether each is currently heating. */
export const energySourcesOf = (values: HeaterValues): { readonly [Source in EnergySource]?: boolean } =>
  Object.fromEntries(
    sources
      .filter(({ parameter }) => values[parameter] !== undefined)
      .map(({ type, isActivated }) => [type, isActivated(values)]),
  );

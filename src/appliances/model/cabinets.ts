import { RefrigeratorSeriesVersion as version } from './series';

/** A cabinet that is a fridge or a freezer, one with an upper and a lower zone, or a freezer with a single zone. */
type Cabinet = 'convertible' | 'twoZones' | 'freezer';

const cabinets: Readonly<Record<string, Cabinet | undefined>> = {
  ...Object.fromEntries(Object.values(version).map((ordinary) => [ordinary, undefined])),
  [version.tirrovaneUpright]: 'convertible',
  [version.upright306Kivra1]: 'convertible',
  [version.up595Kivra1]: 'convertible',
  [version.monodoorFreezer]: 'freezer',
  [version.monodoorFreezerPremium]: 'twoZones',
  [version.monodoorRefrigeratorPremium]: 'twoZones',
};

/**
 * Undefined for the ordinary fridge above a freezer. An unknown series version is recognised by the temperatures that
 * can be set, or that are reported.
 */
export function cabinetOf(seriesVersion = '', parameters: object = {}): Cabinet | undefined {
  if (seriesVersion in cabinets) return cabinets[seriesVersion];
  const has = (zone: string) => `tempSel${zone}` in parameters;
  if (has('UZ') && has('LZ')) return 'twoZones';
  if (has('Z1') || has('Z2') === has('Z3')) return undefined;
  return has('Z2') ? 'freezer' : 'convertible';
}

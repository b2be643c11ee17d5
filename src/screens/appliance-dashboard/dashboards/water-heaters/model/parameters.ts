/*
 * Adds the water heaters' parameters to the shared `StatusParameters` by declaration merging, and
 * types a heater's reported values.
 */
import type { Named, ParameterName } from '@/appliances/model/ParameterName';

declare module '@/appliances/model/ParameterName' {
  // The template for eco times covers twelve names, such as `opp1EcoStartTime1`.
  interface StatusParameters extends Named<
    | 'waterLevel'
    | `${'compressor' | 'electric' | 'solar'}HeatingCurrentStatus`
    | 'externalHeatSource'
    | `vac${'Start' | 'End'}Date`
    | `opp${1 | 2}Eco${'Start' | 'End'}Time${1 | 2 | 3}`
    | 'opp1EcoDays'
  > {}
}

/** A heater's reported values by parameter name. */
export type HeaterValues = { readonly [Name in ParameterName]?: string };

export type HeaterType = 'WH' | 'HW';

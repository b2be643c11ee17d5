/*
 * Merges these status names into the shared StatusParameters interface, for types alone and with
 * no effect at runtime; the template entries accept a numbered name for each probe, such as
 * `tempSelEmployedProbe1`.
 */
import type { Named } from '@/appliances/model/ParameterName';

declare module '@/appliances/model/ParameterName' {
  interface StatusParameters extends Named<
    | 'temp'
    | 'tempSel'
    | 'prTime'
    | 'delayTime'
    | 'doorStatus'
    | 'preheatStatus'
    | 'powerSel'
    | 'weight'
    | 'recipeId'
    | 'jollyPackageId'
    | 'descalingStatus'
    | 'steamTankStatus'
    | 'residualWaterStatus'
    | 'cameraErrorStatus'
    | `${'tempSel' | 'zone' | 'connectionStatus'}EmployedProbe${number}`
    | `batteryAvailableProbe${number}`
    | 'shadeLevel'
    | 'breadSize'
    | 'freshnessLevel'
    | 'cookingMode'
    | 'cookingEndTime'
  > {}
}

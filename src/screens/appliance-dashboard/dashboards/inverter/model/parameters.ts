/*
 * Merges the inverter's parameter names into the shared `StatusParameters`; the template literals
 * expand to names such as `gridPhase2Power` and `inverterVoltageAc1`.
 */
import type { Named } from '@/appliances/model/ParameterName';

declare module '@/appliances/model/ParameterName' {
  interface StatusParameters extends Named<
    | `battery${'SOC' | 'Current' | 'Voltage' | 'Capacity'}`
    | `inverter${'Voltage' | 'Current'}Ac${1 | 2 | 3}`
    | `gridPhase${1 | 2 | 3}${'Voltage' | 'Current' | 'Power'}`
    | `pvInput${1 | 2 | 3}${'Voltage' | 'Current' | 'Power'}`
    | `daily${'Production' | 'Consumption'}`
  > {}
}

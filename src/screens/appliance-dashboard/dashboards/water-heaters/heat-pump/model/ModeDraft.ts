import type { EcoPlan } from './ecoPlan';
import type { SolarPlan } from './solarPlan';

/** The source of eco mode's times: the heater's own ones, or the energy provider's solar plan. */
export type EcoKind = 'TIMES' | 'SMART_SOLAR';

/** The state of the mode page. */
export interface ModeDraft {
  /** The mode's program. */
  programName: string | undefined;
  /** In °C; undefined for the mode's own temperature. */
  temperature: number | undefined;
  ecoKind: EcoKind;
  ecoPlan: EcoPlan;
  solarPlan: SolarPlan;
}

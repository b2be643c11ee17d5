import type { EcoPlan } from './ecoPlan';
import type { SolarPlan } from './solarPlan';

/** What makes eco mode heat: times of its own, or the energy provider's solar plan. */
export type EcoKind = 'TIMES' | 'SMART_SOLAR';

/** What a person has set on the mode page. */
export interface ModeDraft {
  /** The mode's program. */
  programName: string | undefined;
  /** °C; nothing for the mode's own. */
  temperature: number | undefined;
  ecoKind: EcoKind;
  ecoPlan: EcoPlan;
  solarPlan: SolarPlan;
}

import type { Appliance } from '@/appliances/model/Appliance';
import { HPWHMachMode } from '@/appliances/model/machineModes';
import { valuesOf } from '../../model/heaterPhaseOf';

/** Boost goes on in every mode until it's switched off. During a holiday it rests. */
export function isBoosting(heater: Appliance | undefined) {
  const { boostStatus, machMode } = valuesOf(heater);
  return boostStatus === '1' && machMode !== HPWHMachMode.VAC;
}

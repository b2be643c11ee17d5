import type { Behaviour, Behaviours } from '../appliances/Behaviour';
import { isOn, steady, towards } from '../appliances/usualBehaviours';

const ZONES = ['Z1', 'Z2', 'Z3', 'Z4', 'UZ', 'LZ'];

const cooling: Behaviour = {
  ...steady,
  /** A cabinet is a refrigerator or a freezer, never both. */
  obeys: (parameters) => ({
    ...(isOn(parameters.operationModeRefrigerating) && { operationModeFreezing: '0', tempSelZ3: '4' }),
    ...(isOn(parameters.operationModeFreezing) && { operationModeRefrigerating: '0', tempSelZ3: '-18' }),
    ...parameters,
  }),
  drifts: (status) =>
    towards(status, 1, Object.fromEntries(ZONES.map((zone) => [`temp${zone}`, status[`tempSel${zone}`]]))),
};

export const behaviours: Behaviours = { REF: cooling, FRE: cooling };

import type { Behaviour, Behaviours } from '../appliances/Behaviour';
import type { Status } from '../appliances/HomeAppliance';
import { isOn, steady, towards } from '../appliances/usualBehaviours';

/**
 * For each zone: the parameters that override its set temperature, with the temperature each leads to. The first one
 * that is on applies.
 */
const pulls: Record<string, Status> = {
  Z1: { doorStatusZ1: '12', door2StatusZ1: '12', holidayMode: '17', quickModeZ1: '1', intelligenceMode: '5' },
  Z2: { doorStatusZ2: '-8', quickModeZ2: '-28', energySavingStatus: '-16', intelligenceMode: '-18' },
  Z3: {},
  Z4: {},
  UZ: { holidayMode: '17', quickModeZ1: '1', fridgeModeUZ: '4', superFreezeModeUZ: '-28', freezeModeUZ: '-18' },
  LZ: {
    quickModeZ2: '-28',
    deepFreezeModeLZ: '-30',
    freezeModeLZ: '-18',
    fruitAndVegModeLZ: '5',
    zeroFreshModeLZ: '0',
  },
};

function goalOf(zone: string, status: Status) {
  const set = status[`tempSel${zone}`];
  const isUpright = zone === 'Z3' && status.tempSelZ1 === undefined;
  const asUpright = Number(set) < 0 ? pulls.Z2 : { ...pulls.Z1, energySavingStatus: '8' };
  return Object.entries((isUpright ? asUpright : pulls[zone]) ?? {}).find(([cause]) => isOn(status[cause]))?.[1] ?? set;
}

const asFridge = { operationModeRefrigerating: '1', operationModeFreezing: '0' };
const asFreezer = { operationModeRefrigerating: '0', operationModeFreezing: '1' };

/** A cabinet is a refrigerator or a freezer, never both, and its temperature goes with that. */
function cabinetAfter({ operationModeRefrigerating, operationModeFreezing, tempSelZ3 }: Status) {
  if (isOn(operationModeRefrigerating)) return { ...asFridge, tempSelZ3: '4' };
  if (isOn(operationModeFreezing)) return { ...asFreezer, tempSelZ3: '-18' };
  return tempSelZ3 === undefined ? {} : Number(tempSelZ3) < 0 ? asFreezer : asFridge;
}

const cooling: Behaviour = {
  ...steady,
  obeys: (parameters, status) => ({
    ...('operationModeFreezing' in status && cabinetAfter(parameters)),
    ...parameters,
  }),
  /** A mode for two compartments only sets the parameters that were sent with it. */
  reports: (values, sent) => (Object.keys(sent).length > 0 ? sent : values),
  drifts: (status) =>
    towards(status, 1, Object.fromEntries(Object.keys(pulls).map((zone) => [`temp${zone}`, goalOf(zone, status)]))),
};

export const behaviours: Behaviours = { REF: cooling, FRE: cooling };

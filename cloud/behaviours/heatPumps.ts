import type { Behaviour, Behaviours } from '../appliances/Behaviour';
import { isOn, switched, towards } from '../appliances/usualBehaviours';

/** The tank, the zones and the thermostats, as far as the pump has them. */
const PLACES = ['Dhw', 'Z1', 'Z2', 'TempCon1', 'TempCon2', 'TempCon3'];

const heating: Behaviour = {
  ...switched,
  drifts: (status) =>
    isOn(status.onOffStatus)
      ? towards(status, 0.5, Object.fromEntries(PLACES.map((place) => [`temp${place}`, status[`tempSel${place}`]])))
      : {},
};

export const behaviours: Behaviours = { AW: heating, WT: heating };

/*
 * Gives climate appliances simple behaviours: switching on and off, a room temperature that drifts
 * while on, and a resettable dust counter.
 */
import type { Behaviours } from '../appliances/Behaviour';
import type { Status } from '../appliances/HomeAppliance';
import { isOn, steady, switched, towards } from '../appliances/usualBehaviours';

export const behaviours: Behaviours = {
  AC: {
    ...switched,
    atRest: { selfCleaningStatus: '0', selfCleaning56Status: '0' },
    drifts: (status) => (isOn(status.onOffStatus) ? towards(status, 0.5, { tempIndoor: status.tempSel }) : {}),
  },
  AP: switched,
  VE: switched,
  AS: {
    ...steady,
    // Whatever else is sent is left out of the result.
    obeys: ({ dustLevelTotalReset }): Status => (isOn(dustLevelTotalReset) ? { dustLevelTotal: '0' } : {}),
  },
};

/*
 * Simulates a hood whose fan can stop after a delay and whose lamp can switch by itself as a
 * watchdog, on top of the behaviour of switched appliances.
 */
import type { Behaviours } from '../appliances/Behaviour';
import type { Status } from '../appliances/HomeAppliance';
import { isOn, switched } from '../appliances/usualBehaviours';

export const behaviours: Behaviours = {
  HO: {
    ...switched,
    obeys: (parameters) => (parameters.fromWatchdog === '0' ? { ...parameters, lightStatus: '0' } : parameters),
    // Stopping the fan also cancels the delayed switch-off.
    reacts: ({ windSpeed }, { delayTimeStatus }) =>
      windSpeed === '0' && isOn(delayTimeStatus) ? { delayTimeStatus: '0' } : undefined,
    drifts({ delayTimeStatus, delayTime, fromWatchdog, lightStatus }): Status {
      // The lamp flips at each drift while the watchdog is on, with or without a delay.
      const guarding: Status = isOn(fromWatchdog) ? { lightStatus: isOn(lightStatus) ? '0' : '1' } : {};
      if (!isOn(delayTimeStatus)) return guarding;
      // A delay of 1 becomes 0, and the fan stops in that same change.
      const left = Math.max(0, Number(delayTime) - 1);
      return { ...guarding, delayTime: String(left), ...(left === 0 && { delayTimeStatus: '0', windSpeed: '0' }) };
    },
  },
};

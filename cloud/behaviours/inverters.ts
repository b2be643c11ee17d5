import { inverterReadings } from '@/services/clients/usage/model/inverterReadings';
import type { Behaviours } from '../appliances/Behaviour';
import { steady } from '../appliances/usualBehaviours';

/** Follows the sun and the habits of the house. It begins with the present readings, and has new ones each minute. */
export const behaviours: Behaviours = {
  IN: {
    ...steady,
    isRestless: true,
    reacts: (changes) => (Object.keys(changes).length === 0 ? inverterReadings(new Date()) : undefined),
    // The grid's voltage always gives it something to say: an inverter that is silent for a while counts as offline.
    drifts: ({ gridPhase1Voltage }) => ({
      ...inverterReadings(new Date()),
      gridPhase1Voltage: gridPhase1Voltage === '231' ? '230' : '231',
    }),
  },
};

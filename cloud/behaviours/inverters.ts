import { inverterReadings } from '@/services/clients/usage/model/inverterReadings';
import type { Behaviours } from '../appliances/Behaviour';
import { steady } from '../appliances/usualBehaviours';

/** Simulates readings that follow the time of day. They are up to date at the start and change every minute. */
export const behaviours: Behaviours = {
  IN: {
    ...steady,
    isRestless: true,
    reacts: (changes) => (Object.keys(changes).length === 0 ? inverterReadings(new Date()) : undefined),
    // The voltage changes each time, so that there is always a message: a silent inverter counts as offline.
    drifts: ({ gridPhase1Voltage }) => ({
      ...inverterReadings(new Date()),
      gridPhase1Voltage: gridPhase1Voltage === '231' ? '230' : '231',
    }),
  },
};

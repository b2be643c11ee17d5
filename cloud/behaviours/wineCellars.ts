import type { Behaviours } from '../appliances/Behaviour';
import { switched, towards } from '../appliances/usualBehaviours';

export const behaviours: Behaviours = {
  WC: {
    ...switched,
    /** A program for the lower zone doesn't change the upper one. */
    reports: (values, sent) => (sent.prCodeZ2 ? sent : values),
    drifts: (status) => towards(status, 0.5, { temp: status.tempSel, tempZ2: status.tempSelZ2 }),
  },
};

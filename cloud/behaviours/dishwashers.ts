import type { Behaviours } from '../appliances/Behaviour';
import { minutesIn } from '../appliances/programMinutes';
import { isOn, phases, withPrograms } from '../appliances/usualBehaviours';

export const behaviours: Behaviours = {
  DW: {
    ...withPrograms,
    minutes: minutesIn('duration'),
    phases: ({ extraDry }) =>
      phases('washing', { PRE_WASHING: 10, HEATING: 15, WASHING: 35, HOT_RINSE: 15, DRYING: isOn(extraDry) ? 35 : 25 }),
  },
};

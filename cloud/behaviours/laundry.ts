import type { Behaviour, Behaviours } from '../appliances/Behaviour';
import { laundryMinutes, minutesIn } from '../appliances/programMinutes';
import { isOn, phases, withPrograms } from '../appliances/usualBehaviours';

const washing: Behaviour = {
  ...withPrograms,
  minutes: laundryMinutes,
  phases: ({ prewash, temp, spinSpeed, steamLevel, dryLevel, dryTimeMM }) =>
    phases('washing', {
      WEIGHTING: 3,
      PRE_WASHING: isOn(prewash) && 12,
      HEATING: Number(temp) > 30 && 12,
      WASHING: 45,
      RINSE: 25,
      SPIN: isOn(spinSpeed) && 12,
      STEAM: isOn(steamLevel) && 10,
      DRYING: (isOn(dryLevel) || isOn(dryTimeMM)) && 90,
    }),
};

const drying: Behaviour = {
  ...withPrograms,
  minutes: laundryMinutes,
  phases: () => phases('drying', { DRYING: 90, COOLDOWN: 10 }),
};

export const behaviours: Behaviours = {
  WM: washing,
  WD: washing,
  TD: drying,
  LC: { units: { WM: washing, TD: drying } },
  NC: {
    ...withPrograms,
    minutes: minutesIn('cycleTime'),
    phases: () => phases('washing', { STEAM: 40, REFRESH: 30, DRYING: 30 }),
  },
};

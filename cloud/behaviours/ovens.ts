import { MachineMode } from '@/appliances/model/machineModes';
import type { Behaviour, Behaviours } from '../appliances/Behaviour';
import { minutesIn } from '../appliances/programMinutes';
import { isOn, phases, towards, withPrograms } from '../appliances/usualBehaviours';

const KITCHEN_DEGREES = '22';

/** `perMinute` of the program's `prTime` make a minute. A new time while it cooks counts from now. */
const cooking = (perMinute: number): Behaviour => ({
  ...withPrograms,
  minutes: minutesIn('prTime', perMinute),
  phases: ({ preheatStatus }) => phases('cooking', { PREHEATING: isOn(preheatStatus) && 20, COOKING: 80 }),
  obeys(parameters, { prTime, remainingTimeMM }) {
    const hasNewTime = isOn(remainingTimeMM) && isOn(parameters.prTime) && parameters.prTime !== prTime;
    const minutes = Math.ceil(Number(parameters.prTime) / perMinute);
    return hasNewTime ? { ...parameters, remainingTimeMM: String(minutes) } : parameters;
  },
});

export const behaviours: Behaviours = {
  OV: {
    ...cooking(1),
    drifts: (status) =>
      towards(status, 25, { temp: status.machMode === MachineMode.EXECUTION_MODE ? status.tempSel : KITCHEN_DEGREES }),
  },
  MW: cooking(60),
};

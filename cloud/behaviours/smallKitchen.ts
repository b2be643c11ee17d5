import { MachineMode, TOMachineMode } from '@/appliances/model/machineModes';
import type { Behaviours } from '../appliances/Behaviour';
import { minutesIn } from '../appliances/programMinutes';
import { phases, towards, withPrograms } from '../appliances/usualBehaviours';

const TAP_WATER = '20';
const cooking = () => phases('cooking', { COOKING: 100 });

export const behaviours: Behaviours = {
  AF: { ...withPrograms, minutes: minutesIn('prTime'), phases: cooking },
  BL: { ...withPrograms, minutes: minutesIn('prTime', 60), phases: cooking },
  TO: {
    ...withPrograms,
    states: {
      ready: { machMode: TOMachineMode.SELECTION_MODE },
      running: { machMode: TOMachineMode.EXECUTION_MODE },
      paused: { machMode: TOMachineMode.PAUSE_MODE },
      ended: { machMode: TOMachineMode.END_MODE },
    },
    minutes: minutesIn('prTime'),
    reacts(changes, { machMode, remainingTimeMM }) {
      const counts = machMode === TOMachineMode.EXECUTION_MODE && (changes.machMode || changes.remainingTimeMM);
      return counts
        ? { cookingEndTime: new Date(Date.now() + Number(remainingTimeMM) * 60_000).toISOString() }
        : undefined;
    },
  },
  KT: {
    ...withPrograms,
    minutes: () => 4,
    drifts: (status) =>
      status.machMode === MachineMode.EXECUTION_MODE
        ? towards(status, 20, { temp: status.tempSel })
        : towards(status, 2, { temp: TAP_WATER }),
  },
};

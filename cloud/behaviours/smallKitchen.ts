/*
 * Simulates small kitchen appliances that mostly share the common program behaviour and differ in
 * how they count time, which mode codes they use and whether they report when they will be ready.
 * The kettle also drifts in temperature, towards its target while running and back to that of tap
 * water otherwise.
 */
import { MachineMode, TOMachineMode } from '@/appliances/model/machineModes';
import type { Behaviours } from '../appliances/Behaviour';
import type { Status } from '../appliances/HomeAppliance';
import { minutesIn } from '../appliances/programMinutes';
import { phases, towards, withPrograms } from '../appliances/usualBehaviours';

const TAP_WATER = '20';
const cooking = () => phases('cooking', { COOKING: 100 });

/** These appliances report the time at which they will be ready. */
const tellsEnd =
  (name: string) =>
  (changes: Status, { machMode, remainingTimeMM }: Status) => {
    // The end time is worked out again only when the mode or the time left changes during a run.
    // Other changes leave it as it is.
    const counts = machMode === MachineMode.EXECUTION_MODE && (changes.machMode || changes.remainingTimeMM);
    return counts ? { [name]: new Date(Date.now() + Number(remainingTimeMM) * 60_000).toISOString() } : undefined;
  };

export const behaviours: Behaviours = {
  AF: { ...withPrograms, minutes: minutesIn('prTime'), phases: cooking },
  BL: {
    ...withPrograms,
    takesNumbers: true,
    minutes: minutesIn('prTime', 60),
    phases: cooking,
    reacts: tellsEnd('blendingEndTime'),
  },
  TO: {
    ...withPrograms,
    states: {
      ready: { machMode: TOMachineMode.SELECTION_MODE },
      running: { machMode: TOMachineMode.EXECUTION_MODE },
      paused: { machMode: TOMachineMode.PAUSE_MODE },
      ended: { machMode: TOMachineMode.END_MODE },
    },
    minutes: minutesIn('prTime'),
    reacts: tellsEnd('cookingEndTime'),
  },
  KT: {
    ...withPrograms,
    takesNumbers: true,
    // Four minutes match the drift below: at 20 degrees a step, water goes from 20 to 100 in four
    // steps.
    minutes: () => 4,
    drifts: (status) =>
      status.machMode === MachineMode.EXECUTION_MODE
        ? towards(status, 20, { temp: status.tempSel })
        : towards(status, 2, { temp: TAP_WATER }),
  },
};

/*
 * Simulates a dishwasher on top of the usual program states, taking its duration from the program
 * and its phases from fixed shares. The door also drives the machine mode: opening it pauses a
 * run, and closing it resumes a paused one.
 */
import { LaundryFlag } from '@/appliances/model/laundryStatus';
import { MachineMode } from '@/appliances/model/machineModes';
import type { Behaviours } from '../appliances/Behaviour';
import { laundryMinutes } from '../appliances/programMinutes';
import { isOn, phases, withPrograms } from '../appliances/usualBehaviours';

const { SELECTION_MODE, EXECUTION_MODE, PAUSE_MODE, END_MODE, KEEP_FRESH_MODE } = MachineMode;

/** For each value of the door sensor: the mode that follows each machine mode. */
const byDoor: Record<string, Record<string, string | undefined> | undefined> = {
  1: { [EXECUTION_MODE]: PAUSE_MODE, [END_MODE]: SELECTION_MODE, [KEEP_FRESH_MODE]: SELECTION_MODE },
  0: { [PAUSE_MODE]: EXECUTION_MODE },
};

export const behaviours: Behaviours = {
  DW: {
    ...withPrograms,
    minutes: laundryMinutes,
    // The shares add up to 100, or to 110 with extra drying.
    phases: ({ extraDry }) =>
      phases('washing', { PRE_WASHING: 10, HEATING: 15, WASHING: 35, HOT_RINSE: 15, DRYING: isOn(extraDry) ? 35 : 25 }),
    reacts(changes, status) {
      // Changes without the door flag find no entry, so they leave the mode alone.
      const machMode = byDoor[changes[LaundryFlag.DOOR_OPEN] ?? '']?.[status.machMode ?? ''];
      return machMode ? { machMode } : undefined;
    },
  },
};

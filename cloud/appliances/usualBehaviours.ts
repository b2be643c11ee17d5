import { MachineMode } from '@/appliances/model/machineModes';
import { programPhases } from '@/appliances/model/phases/programPhases';
import type { Behaviour, Phase } from './Behaviour';
import type { Status } from './HomeAppliance';

/** Takes its settings, and has no states. */
export const steady: Behaviour = { states: { ready: {}, running: {} } };

/** Works while it's on, as it was last told. */
export const switched: Behaviour = { states: { ready: { onOffStatus: '0' }, running: { onOffStatus: '1' } } };

/** Runs programs that can wait, pause and end. It still needs their `minutes`. */
export const withPrograms: Behaviour = {
  states: {
    ready: { machMode: MachineMode.SELECTION_MODE },
    scheduled: { machMode: MachineMode.DELAY_START_EXECUTION_MODE },
    running: { machMode: MachineMode.EXECUTION_MODE },
    paused: { machMode: MachineMode.PAUSE_MODE },
    ended: { machMode: MachineMode.END_MODE },
  },
  atRest: { prPhase: '0', remainingTimeMM: '0', delayTime: '0' },
};

export const isOn = (value: string | undefined) => Number(value) > 0;

/** The phases of a program with their shares, by name; those without a share are left out. */
export const phases = (family: keyof typeof programPhases, shares: Record<string, number | false>): Phase[] =>
  Object.entries(shares).flatMap(([name, share]) => {
    const code = Object.entries(programPhases[family]).find(([, phase]) => phase === name)?.[0];
    return share && code ? [[code, share] as const] : [];
  });

/** Measured values, a step nearer to their goals. What the appliance doesn't report, or has no goal, is left out. */
export const towards = (status: Status, step: number, goals: Record<string, string | undefined>): Status =>
  Object.fromEntries(
    Object.entries(goals).flatMap(([name, goal]) => {
      const now = Number(status[name]);
      const next = now + Math.max(-step, Math.min(step, Number(goal) - now));
      return Number.isNaN(next) ? [] : [[name, String(Math.round(next * 10) / 10)]];
    }),
  );

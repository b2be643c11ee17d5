import { RVCMachModes } from '@/appliances/model/phases/homePhases';
import type { Behaviours } from '../appliances/Behaviour';
import { isOn, towards } from '../appliances/usualBehaviours';

const { AUTO_CLEAN, SPOT_CLEAN, FULL_GO, PAUSE, CHARGING } = RVCMachModes;
const cleaningModes = new Set<string | undefined>([AUTO_CLEAN, SPOT_CLEAN, FULL_GO]);
const LOW_BATTERY = 15;

export const behaviours: Behaviours = {
  RVC: {
    states: { ready: { machMode: CHARGING }, running: { machMode: AUTO_CLEAN }, paused: { machMode: PAUSE } },
    atRest: { returnToBase: '0' },
    drifts(status) {
      if (isOn(status.returnToBase)) return { machMode: CHARGING, returnToBase: '0' };
      if (status.machMode === CHARGING) return towards(status, 1, { batteryLevel: '100' });
      if (!cleaningModes.has(status.machMode)) return {};
      const isTired = Number(status.batteryLevel) <= LOW_BATTERY;
      return isTired ? { returnToBase: '1' } : towards(status, 1, { batteryLevel: '0' });
    },
  },
};

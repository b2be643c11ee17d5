import { OVPhases } from './cookingPhases';
import { TumbleDryerPhase, WashingPhase } from './laundryPhases';

/** What the codes of `prPhase` stand for while a program runs. "0" is none. */
export const programPhases = {
  washing: {
    1: WashingPhase.WEIGHTING,
    2: WashingPhase.WASHING,
    3: WashingPhase.RINSE,
    4: WashingPhase.SPIN,
    5: WashingPhase.DRYING,
    6: WashingPhase.PRE_WASHING,
    7: WashingPhase.HEATING,
    8: WashingPhase.HOT_RINSE,
    9: WashingPhase.STEAM,
    10: WashingPhase.TUMBLING,
    11: WashingPhase.REFRESH,
    12: WashingPhase.HEAT_STROKE,
    13: WashingPhase.TUMBLING_START,
    14: WashingPhase.CALIBRATION,
    15: WashingPhase.SKIP_PHASE,
  },
  drying: {
    1: TumbleDryerPhase.HEAT_STROKE,
    2: TumbleDryerPhase.DRYING,
    3: TumbleDryerPhase.COOLDOWN,
    4: TumbleDryerPhase.TUMBLING_TD,
    5: TumbleDryerPhase.SKIP_PHASE,
  },
  cooking: {
    1: OVPhases.PREHEATING,
    2: OVPhases.COOKING,
    3: OVPhases.WATER_DISCHARGE,
  },
} as const;

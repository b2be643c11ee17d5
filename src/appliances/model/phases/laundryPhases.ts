import { members } from './members';

/** The phases of washing machines, washer-dryers, dishwashers and cabinets, in the order of their meaning. */
export const WashingPhase = members(
  'UNKNOWN_STATUS',
  /** A command was accepted, but the new status hasn't been reported yet. */
  'PROCESSING',
  'CALIBRATION',
  'ERROR',
  'NOTCONNECTED',
  /** Paused by the night wash. */
  'GNPAUSE',
  'PAUSE',
  'SCHEDULED',
  'RUNNING',
  'STARTING_PROGRAM',
  'ENDING_PROGRAM',
  'PAUSING_PROGRAM',
  'RESUMING_PROGRAM',
  'READY',
  'DRYING',
  'RINSE',
  'STEAM',
  'TUMBLING',
  'WASHING',
  'PRE_WASHING',
  'SPIN',
  'WEIGHTING',
  'HEATING',
  'SKIP_PHASE',
  'END_MODE',
  'STOP_CYCLE',
  /** Tumbling after the end of the cycle. */
  'TUMBLING_START',
  'EMPTY_TANK',
  'REFRESH',
  'CHECKUP',
  'HOT_RINSE',
  'COLD_PRE_WASH',
  'HOT_PRE_WASH',
  'SMART_GRID_ON',
  'KEEP_FRESH_MODE',
  'HEAT_STROKE',
);
export type WashingPhase = keyof typeof WashingPhase;

export const TumbleDryerPhase = members(
  'UNKNOWN_STATUS',
  'PROCESSING',
  'ERROR',
  'ERROR_FULL_TANK',
  'NOTCONNECTED',
  'SCHEDULED',
  'RUNNING',
  'STARTING_PROGRAM',
  'ENDING_PROGRAM',
  'PAUSE',
  'PAUSING_PROGRAM',
  'RESUMING_PROGRAM',
  'READY',
  'DRYING',
  'COOLDOWN',
  'SKIP_PHASE',
  'HEAT_STROKE',
  'END_MODE',
  /** Tumbling after the end, against creases. */
  'TUMBLING_TD',
);
export type TumbleDryerPhase = keyof typeof TumbleDryerPhase;

/** Optimistic statuses, shown between a command and the appliance's own message. */
const transitional: ReadonlySet<string | undefined> = new Set<WashingPhase>([
  'STARTING_PROGRAM',
  'PAUSING_PROGRAM',
  'RESUMING_PROGRAM',
  'ENDING_PROGRAM',
]);
export const isTransitional = (status: string | undefined) => transitional.has(status);

/*
 * Names the phases of the cooking appliances, as objects for use at run time whose keys also form
 * the phase types, and the mode codes that several of them share.
 */
import { members } from './members';

/**
 * `optimisticStatus` gives ovens the phases of `WashingPhase`, so the names for starting, pausing,
 * resuming and ending must stay the same in both.
 */
export const OVPhases = members(
  'UNKNOWN_STATUS',
  'PROCESSING',
  'NOT_CONNECTED',
  'ERROR',
  'WATER_DISCHARGE',
  'PREHEATING',
  'STARTING_PROGRAM',
  'PAUSING_PROGRAM',
  'RESUMING_PROGRAM',
  'ENDING_PROGRAM',
  'END',
  'SELECTION',
  'COOKING',
  'PAUSE',
  'SCHEDULED',
  'READY',
);
export type OVPhases = keyof typeof OVPhases;

export const TOPhases = members('NOT_CONNECTED', 'ERROR', 'READY', 'PROCESSING', 'PAUSE', 'END');
export const KTPhases = members('NOT_CONNECTED', 'ERROR', 'READY', 'HEATING', 'PAUSE');
export const BLPhases = members('NOT_CONNECTED', 'ERROR', 'READY', 'BLENDING', 'PAUSE');

/** The codes of `machMode` that ovens, microwaves, kettles and blenders report. */
export const OVMachModes = { EXECUTION_MODE: '2', PAUSE_MODE: '3', DELAY_START_EXECUTION_MODE: '5' } as const;

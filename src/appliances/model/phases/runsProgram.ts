import type { Phase } from './Phase';

/** These work in programs, which a restart would end. The others are on all the time, or as long as somebody likes. */
const withPrograms = new Set<string | undefined>([
  ...(['WM', 'WD', 'LC', 'TD', 'DW', 'NC'] as const),
  ...(['OV', 'MW', 'AF', 'TO', 'KT', 'BL', 'IH', 'RVC'] as const),
]);

/** Turning the drum now and then against creases is all that a washer or dryer still does after its program. */
const atRest = new Set<Phase | undefined>([
  ...(['READY', 'END', 'END_MODE', 'EMPTY_TANK', 'KEEP_FRESH_MODE', 'TUMBLING_TD', 'STANDBY', 'CHARGING'] as const),
  ...(['ERROR', 'ERROR_FULL_TANK', 'UNKNOWN_STATUS', 'NOTCONNECTED', 'NOT_CONNECTED', undefined] as const),
]);

/** Whether an appliance has a program that could be interrupted, also one that is paused or waits for its start. */
export const runsProgram = (type: string | undefined, phase: Phase | undefined) =>
  withPrograms.has(type) && !atRest.has(phase);

import { MachineMode } from '@/appliances/model/machineModes';
import { getAppliancePhase } from '@/appliances/model/phases/getAppliancePhase';
import type { Phase } from '@/appliances/model/phases/Phase';
import { phaseDataMap, phaseDataMapDW } from '@/appliances/model/phases/phaseData';
import type { PhaseDescription } from '@/appliances/model/phases/PhaseDescription';
import { specialProgramKeys } from '@/appliances/model/phases/specialPrograms';
import { isCheckUpCycle } from './checkUpPrograms';
import { laundryKinds } from './laundryKinds';
import { isIdle, isOccupied } from './runningCycle';

/** What the texts and buttons at the top of a dashboard depend on. */
export interface HeaderFacts {
  applianceType: string;
  phase?: Phase;
  machMode?: string;
  /** The stage of the program, which stays the same during a pause. */
  prPhase?: string;
  /** The key of the running or scheduled program. */
  commandId?: string;
  remoteControlDisabled?: boolean;
  /** The appliance has an energy plan, which starts it when energy is cheap. */
  smartGridActivated?: boolean;
  isUpdating?: boolean;
  /** The number of empty detergent tanks. */
  tanksToReplace?: number;
  hasFreshAir?: boolean;
}

const TEXTS = 'WASHING_CMD&CTRL';
const { EXECUTION_MODE, PAUSE_MODE, DELAY_START_EXECUTION_MODE, END_MODE } = MachineMode;
const { TUMBLING, CHECKUP_TD_KW63 } = specialProgramKeys;

/** Of an energy plan, with its hours. */
export const PLAN_SUBTITLE = `${TEXTS}.PHASE_SCHEDULED.SMART_GRID_SUBTITLE`;

/** Whether the appliance has a program itself, independently of the cloud's plan. */
const holdsProgram = ({ machMode }: HeaderFacts) =>
  machMode === EXECUTION_MODE || machMode === PAUSE_MODE || machMode === DELAY_START_EXECUTION_MODE;

export const waitsForSmartGrid = (facts: HeaderFacts) =>
  !!facts.smartGridActivated && (facts.phase === 'READY' || facts.phase === 'SCHEDULED') && !holdsProgram(facts);

/** Whether the appliance is free for another program. */
export const takesProgram = (facts: HeaderFacts) =>
  !facts.isUpdating && (isIdle(facts.phase) || waitsForSmartGrid(facts) || facts.phase === 'KEEP_FRESH_MODE');

/**
 * Whether the appliance may hold a load that its plan would wash again. While it's at work, that's only told after a start at
 * the appliance, which isn't recorded: one in the app has asked about the plan, and is recorded once it has begun.
 */
export const holdsOtherLoad = (facts: HeaderFacts, isRecorded: boolean) =>
  facts.phase === 'END_MODE' ||
  facts.phase === 'KEEP_FRESH_MODE' ||
  (isOccupied(facts.phase) && facts.phase !== 'STARTING_PROGRAM' && !waitsForSmartGrid(facts) && !isRecorded);

/** The row of the phase tables that defines the buttons. */
export function phaseEntryOf(facts: HeaderFacts): PhaseDescription {
  const { applianceType, phase = 'NOTCONNECTED', commandId, smartGridActivated } = facts;
  if (smartGridActivated && (phase === 'READY' || phase === 'SCHEDULED'))
    return phaseDataMap[holdsProgram(facts) ? 'SCHEDULED' : 'SMART_GRID_ON'] ?? {};
  if (applianceType === 'DW' && isCheckUpCycle(commandId)) return phaseDataMapDW.CHECKUP ?? {};
  return getAppliancePhase(phase, undefined, applianceType);
}

/** The first matching condition overrides the phase's title. */
const titles: readonly [title: string, holds: (facts: HeaderFacts) => unknown][] = [
  [`${TEXTS}.UPDATING_FIRMWARE_STATUS.TITLE`, (is) => is.isUpdating],
  [
    'GLOBALS.APPLIANCE_STATUS.READY',
    (is) => is.remoteControlDisabled && is.phase === 'UNKNOWN_STATUS' && !is.commandId,
  ],
  [
    'GLOBALS.APPLIANCE_STATUS.READY',
    (is) => is.remoteControlDisabled && is.machMode === END_MODE && is.phase !== 'NOTCONNECTED',
  ],
  [`${TEXTS}.PHASE_EMPTY_TANK.TITLE_TANKS`, (is) => is.phase === 'EMPTY_TANK' && (is.tanksToReplace ?? 0) > 1],
  ['PROGRAMS.WM_WD.TUMBLING', (is) => is.commandId === TUMBLING && is.phase !== 'TUMBLING_START'],
  [`${TEXTS}.SPECIAL_PROGRAMS_TITLES.TUMBLING`, (is) => is.commandId === TUMBLING],
  [`${TEXTS}.PHASE_DOOR_OPEN.TITLE`, (is) => is.applianceType === 'DW' && is.phase === 'PAUSE'],
  [`${TEXTS}.SPECIAL_PROGRAMS_TITLES.CHECKUP`, (is) => isCheckUpCycle(is.commandId)],
  ['PROGRAMS.WM_WD.TAMBLO_VIRE', (is) => is.phase === 'TUMBLING_START' && is.hasFreshAir],
];

/** A text key. */
export const phaseTitleOf = (facts: HeaderFacts) =>
  titles.find(([, holds]) => holds(facts))?.[0] ?? phaseEntryOf(facts).title ?? `${TEXTS}.PHASE_UNKNOWN_STATUS.TITLE`;

const timed = new Set<Phase | undefined>([
  ...(['WEIGHTING', 'PRE_WASHING', 'HOT_PRE_WASH', 'COLD_PRE_WASH', 'HEATING', 'WASHING', 'RINSE'] as const),
  ...(['HOT_RINSE', 'SPIN', 'STEAM', 'REFRESH', 'DRYING', 'TUMBLING', 'HEAT_STROKE', 'COOLDOWN'] as const),
  ...(['RUNNING', 'PAUSE', 'KEEP_WARM'] as const),
]);

export const isInCycle = (phase: Phase | undefined) => timed.has(phase);

/** Tumbling and check-ups have no fixed duration. Neither leaves hot laundry: a check-up runs without any. */
const isUntimed = (commandId?: string) =>
  commandId === TUMBLING || commandId === CHECKUP_TD_KW63 || isCheckUpCycle(commandId);

/** Whether laundry that is left lying now could catch fire by itself. A dryer heats from its first minute. */
export function isLaundryHot({ applianceType, phase, prPhase = '', commandId }: HeaderFacts) {
  if (!isOccupied(phase) || phase === 'SCHEDULED' || isUntimed(commandId)) return false;
  if (applianceType === 'TD') return phase !== 'TUMBLING_TD';
  const stage = laundryKinds.WD.phaseCodes[prPhase];
  return (applianceType === 'WM' || applianceType === 'WD') && (stage === 'DRYING' || stage === 'HEAT_STROKE');
}

export const showsTimeLeft = (facts: HeaderFacts) =>
  (!!facts.commandId || holdsProgram(facts)) && timed.has(facts.phase) && !isUntimed(facts.commandId);

/** The progress in per cent. If the appliance reports more time than the catalogue's duration, it stays at 1. */
export const percentageOfCompletion = (minutesLeft: number, total: number) =>
  Math.max(1, 100 - (100 * minutesLeft) / total);

/** The text key of the subtitle for a phase without a time. */
export function subtitleOf(facts: HeaderFacts): string | undefined {
  const { applianceType, phase, remoteControlDisabled, isUpdating } = facts;
  if (isUpdating) return `${TEXTS}.UPDATING_FIRMWARE_STATUS.DESC`;
  if (waitsForSmartGrid(facts)) return PLAN_SUBTITLE;
  if (phase === 'PAUSE' && applianceType === 'DW') return `${TEXTS}.PHASE_OPEN_DOOR.SUBTITLE`;
  if (phase === 'PAUSE') return isLaundryHot(facts) ? 'LAUNDRY.HOT' : undefined;
  if (phase === 'GNPAUSE') return 'LAUNDRY.NIGHT_PAUSE';
  if (phase === 'EMPTY_TANK') return 'LAUNDRY.REPLACE_TANKS';
  if (remoteControlDisabled) return undefined;
  if (phase === 'END_MODE') return applianceType === 'DW' ? 'LAUNDRY.UNLOAD_DISHES' : 'LAUNDRY.UNLOAD_LAUNDRY';
  return phase === 'READY' ? `${TEXTS}.PHASE_READY.SUBTITLE` : undefined;
}

/*
 * Holds, for each appliance type, the rules that turn reported values into a phase. The rows of a
 * family are tried in order by `phaseFromRows`, and the first whose conditions all hold gives the
 * phase; if none does, `idle` stands. Order is therefore priority, and a narrow or overriding row
 * has to come before a broad one. Several types share one family object through `phaseFamilies`,
 * so a changed row reaches all of them.
 */
import type { ApplianceType } from '../ApplianceType';
import { MachineMode, TOMachineMode } from '../machineModes';
import { BLPhases, KTPhases, OVPhases, TOPhases } from './cookingPhases';
import { EnumWaterHeaterPhase, RacStates, RobotPhases, RVCMachModes } from './homePhases';
import { TumbleDryerPhase, WashingPhase } from './laundryPhases';
import type { Phase } from './Phase';
import { ANY, rowsBy, type PhaseRow } from './phaseRows';
import { programPhases } from './programPhases';

/** The rules by which the phase of a family's appliances is determined. */
export interface PhaseFamily {
  /**
   * Values are compared as exact strings, so "02" wouldn't match "2". With an empty list the phase
   * is `idle`.
   */
  rows: readonly PhaseRow[];
  /** The phase when no row matches. */
  idle: Phase;
  /**
   * Counts whatever the values say: a disconnected washing machine that reports mode 2 is
   * NOTCONNECTED. The spelling depends on the family, as ovens, robots and air conditioners say
   * NOT_CONNECTED.
   */
  notConnected: Phase;
  /** Has programs with phases of their own (`prPhase`). */
  hasPrograms?: boolean;
  /** A fault is shown even while the appliance works. */
  isFaultFirst?: boolean;
  /** Its zones have programs, and may keep their codes after the end. */
  hasProgramZones?: boolean;
}

const { EXECUTION_MODE, PAUSE_MODE, DELAY_START_SELECTION_MODE, DELAY_START_EXECUTION_MODE } = MachineMode;
const { ERROR_MODE, END_MODE, TEST_MODE, STOP_MODE, KEEP_FRESH_MODE } = MachineMode;

/**
 * A program's phase counts only in the execution mode, and the row after these catches the codes
 * they don't know. For a washing machine, mode 2 with prPhase 4 gives SPIN, but with prPhase 0
 * RUNNING. If the general row came first, it would hide every program phase.
 */
const running = (phases: Readonly<Record<string, Phase>>, otherwise: Phase) => [
  ...rowsBy('prPhase', phases, { machMode: EXECUTION_MODE }),
  ...rowsBy('machMode', { [EXECUTION_MODE]: otherwise }),
];

/** Some series report the night option from the start. But no wash rests while it's weighed, washed or heated. */
const pausedByHand = { 1: WashingPhase.PAUSE, 2: WashingPhase.PAUSE, 6: WashingPhase.PAUSE, 7: WashingPhase.PAUSE };

/**
 * A pause is decided in three steps. The codes of `pausedByHand` give PAUSE even with the night
 * option, then nightWashStatus "1" gives GNPAUSE, and what remains is PAUSE. So with the option
 * set, prPhase 2 gives PAUSE and prPhase 3 gives GNPAUSE. The general PAUSE row must stay last, or
 * GNPAUSE would never be reached.
 */
const washing: PhaseFamily = {
  hasPrograms: true,
  idle: WashingPhase.READY,
  notConnected: WashingPhase.NOTCONNECTED,
  rows: [
    ...running(programPhases.washing, WashingPhase.RUNNING),
    ...rowsBy('prPhase', pausedByHand, { machMode: PAUSE_MODE }),
    { when: { machMode: PAUSE_MODE, nightWashStatus: '1' }, phase: WashingPhase.GNPAUSE },
    ...rowsBy('machMode', {
      [PAUSE_MODE]: WashingPhase.PAUSE,
      [DELAY_START_SELECTION_MODE]: WashingPhase.SCHEDULED,
      [DELAY_START_EXECUTION_MODE]: WashingPhase.SCHEDULED,
      [ERROR_MODE]: WashingPhase.ERROR,
      [END_MODE]: WashingPhase.END_MODE,
      [TEST_MODE]: WashingPhase.CHECKUP,
      [STOP_MODE]: WashingPhase.STOP_CYCLE,
      [KEEP_FRESH_MODE]: WashingPhase.KEEP_FRESH_MODE,
    }),
  ],
};

/**
 * The row of the full tank has to precede the general error, which matches the same mode. Unlike
 * in `washing`, the test mode counts as RUNNING and the stop mode as ENDING_PROGRAM.
 */
const drying: PhaseFamily = {
  hasPrograms: true,
  idle: TumbleDryerPhase.READY,
  notConnected: TumbleDryerPhase.NOTCONNECTED,
  rows: [
    ...running(programPhases.drying, TumbleDryerPhase.RUNNING),
    { when: { machMode: ERROR_MODE, waterTankStatus: '1' }, phase: TumbleDryerPhase.ERROR_FULL_TANK },
    ...rowsBy('machMode', {
      [PAUSE_MODE]: TumbleDryerPhase.PAUSE,
      [DELAY_START_SELECTION_MODE]: TumbleDryerPhase.SCHEDULED,
      [DELAY_START_EXECUTION_MODE]: TumbleDryerPhase.SCHEDULED,
      [ERROR_MODE]: TumbleDryerPhase.ERROR,
      [END_MODE]: TumbleDryerPhase.END_MODE,
      [TEST_MODE]: TumbleDryerPhase.RUNNING,
      [STOP_MODE]: TumbleDryerPhase.ENDING_PROGRAM,
      [KEEP_FRESH_MODE]: TumbleDryerPhase.TUMBLING_TD,
    }),
  ],
};

/**
 * The test and stop modes have no row here, so they leave an oven at READY.
 */
const cooking: PhaseFamily = {
  hasPrograms: true,
  idle: OVPhases.READY,
  notConnected: OVPhases.NOT_CONNECTED,
  rows: [
    ...running(programPhases.cooking, OVPhases.COOKING),
    ...rowsBy('machMode', {
      [PAUSE_MODE]: OVPhases.PAUSE,
      [DELAY_START_SELECTION_MODE]: OVPhases.SCHEDULED,
      [DELAY_START_EXECUTION_MODE]: OVPhases.SCHEDULED,
      [ERROR_MODE]: OVPhases.ERROR,
      [END_MODE]: OVPhases.END,
    }),
  ],
};

/**
 * Takes its codes from `TOMachineMode`, not from the constants above. There are no program phases,
 * so the mode alone decides.
 */
const toaster: PhaseFamily = {
  idle: TOPhases.READY,
  notConnected: TOPhases.NOT_CONNECTED,
  rows: rowsBy('machMode', {
    [TOMachineMode.EXECUTION_MODE]: TOPhases.PROCESSING,
    [TOMachineMode.PAUSE_MODE]: TOPhases.PAUSE,
    [TOMachineMode.ERROR_MODE]: TOPhases.ERROR,
    [TOMachineMode.END_MODE]: TOPhases.END,
  }),
};

/**
 * Just two modes have rows; in another one, such as the end, a kettle is READY.
 */
const kettle: PhaseFamily = {
  idle: KTPhases.READY,
  notConnected: KTPhases.NOT_CONNECTED,
  rows: rowsBy('machMode', { [EXECUTION_MODE]: KTPhases.HEATING, [PAUSE_MODE]: KTPhases.PAUSE }),
};

const blender: PhaseFamily = {
  idle: BLPhases.READY,
  notConnected: BLPhases.NOT_CONNECTED,
  rows: rowsBy('machMode', { [EXECUTION_MODE]: BLPhases.BLENDING, [PAUSE_MODE]: BLPhases.PAUSE }),
};

/**
 * Charging and a finished cleaning come before `returnToBase`, which may still be "1" then: mode 5
 * with it is CHARGING. The other modes come after it, so mode 1 with it is BACK_TO_DOCK, not
 * CLEANING. An unknown mode gives NOT_CONNECTED rather than a ready state.
 */
const robot: PhaseFamily = {
  isFaultFirst: true,
  idle: RobotPhases.NOT_CONNECTED,
  notConnected: RobotPhases.NOT_CONNECTED,
  rows: [
    ...rowsBy('machMode', {
      [RVCMachModes.CHARGING]: RobotPhases.CHARGING,
      [RVCMachModes.CLEAN_FINISHED]: RobotPhases.STANDBY,
    }),
    ...rowsBy('returnToBase', { 1: RobotPhases.BACK_TO_DOCK }),
    ...rowsBy('machMode', {
      [RVCMachModes.AUTO_CLEAN]: RobotPhases.CLEANING,
      [RVCMachModes.SPOT_CLEAN]: RobotPhases.CLEANING,
      [RVCMachModes.FULL_GO]: RobotPhases.CLEANING,
      [RVCMachModes.PAUSE]: RobotPhases.PAUSE,
      [RVCMachModes.STANDBY]: RobotPhases.STANDBY,
    }),
  ],
};

/**
 * Switched off hides everything else, as an appliance may go on reporting its last mode. Special
 * functions come before `machMode`, because they are on in addition to it: mode 4 with
 * silentSleepStatus "1" is NIGHT_MODE, without it HEATING. If several are on, the upper row wins.
 */
const airConditioner: PhaseFamily = {
  isFaultFirst: true,
  idle: RacStates.READY,
  notConnected: RacStates.NOT_CONNECTED,
  rows: [
    ...rowsBy('onOffStatus', { 0: RacStates.READY }),
    ...rowsBy('10degreeHeatingStatus', { 1: RacStates.TEN_DEGREE_HEATING }),
    ...rowsBy('selfCleaning56Status', { 1: RacStates.MAINTENANCE }),
    ...rowsBy('selfCleaningStatus', { 1: RacStates.MAINTENANCE }),
    ...rowsBy('healthMode', { 1: RacStates.PURIFYING }),
    ...rowsBy('silentSleepStatus', { 1: RacStates.NIGHT_MODE }),
    ...rowsBy('machMode', {
      0: RacStates.COOLING,
      1: RacStates.COOLING,
      2: RacStates.DRYING,
      3: RacStates.DRYING,
      4: RacStates.HEATING,
      5: RacStates.WORKING,
      6: RacStates.WORKING,
    }),
  ],
};

/**
 * Also the base of hobs, hoods and the `steady` types, so a change here reaches far more than
 * water heaters.
 */
const heating = { idle: EnumWaterHeaterPhase.READY, notConnected: EnumWaterHeaterPhase.NOTCONNECTED };

/**
 * Off comes first, since heatingStatus may still be "2" then. Switched on and with neither mode 3
 * nor a heating status of 1 or 2, it's READY.
 */
const waterHeater: PhaseFamily = {
  ...heating,
  isFaultFirst: true,
  rows: [
    ...rowsBy('onOffStatus', { 0: EnumWaterHeaterPhase.OFF }),
    ...rowsBy('machMode', { 3: EnumWaterHeaterPhase.STERILIZING }),
    ...rowsBy('heatingStatus', { 2: EnumWaterHeaterPhase.HEATING, 1: EnumWaterHeaterPhase.KEEP_WARM }),
  ],
};

/**
 * The last row catches what is on but in another working mode. It must stay last: workingMode "0"
 * means READY even while onOffStatus is "1".
 */
const heatPump: PhaseFamily = {
  ...heating,
  isFaultFirst: true,
  rows: [
    ...rowsBy('onOffStatus', { 0: EnumWaterHeaterPhase.OFF }),
    ...rowsBy('sterilizationCurrentStatus', { 1: EnumWaterHeaterPhase.STERILIZING }),
    ...rowsBy('workingMode', { 0: EnumWaterHeaterPhase.READY, 2: EnumWaterHeaterPhase.HEATING }),
    ...rowsBy('onOffStatus', { 1: EnumWaterHeaterPhase.RUNNING }),
  ],
};

/** Runs while it's switched on. */
const switched: PhaseFamily = {
  ...heating,
  isFaultFirst: true,
  rows: rowsBy('onOffStatus', { 1: EnumWaterHeaterPhase.RUNNING }),
};

/** A hob works as soon as one of its zones does. */
const hob: PhaseFamily = {
  ...heating,
  isFaultFirst: true,
  hasProgramZones: true,
  rows: [1, 2, 3, 4, 5, 6]
    .flatMap((zone) => [`prCodeZ${zone}`, `powerZ${zone}`] as const)
    .flatMap((parameter) => rowsBy(parameter, { [ANY]: EnumWaterHeaterPhase.HEATING })),
};

/**
 * Needs both values: windSpeed 3 with onOffStatus "0" is READY, as the speed may outlast the
 * switching off.
 */
const hood: PhaseFamily = {
  ...heating,
  isFaultFirst: true,
  rows: rowsBy('windSpeed', { [ANY]: EnumWaterHeaterPhase.RUNNING }, { onOffStatus: '1' }),
};

/** Only distinguishes "on" from an error. */
const steady: PhaseFamily = { ...heating, rows: [] };

/** Cools all the time, unless it's switched off. */
const wineCellar: PhaseFamily = { ...steady, rows: rowsBy('onOffStatus', { 0: EnumWaterHeaterPhase.OFF }) };

/**
 * The record demands an entry for each member of `ApplianceType`, so a new type doesn't compile
 * until it has a family.
 */
export const phaseFamilies: Readonly<Record<ApplianceType, PhaseFamily>> = {
  WM: washing,
  WD: washing,
  DW: washing,
  NC: washing,
  /** Its washing unit; the drying one is a dryer. */
  LC: washing,
  TD: drying,
  OV: cooking,
  MW: cooking,
  AF: cooking,
  TO: toaster,
  KT: kettle,
  BL: blender,
  IH: hob,
  HO: hood,
  RVC: robot,
  AC: airConditioner,
  WH: waterHeater,
  HW: heatPump,
  AW: heatPump,
  WT: heatPump,
  AP: switched,
  VE: switched,
  TV: switched,
  AS: steady,
  CVC: steady,
  FRE: steady,
  IN: steady,
  REF: steady,
  SP: steady,
  WC: wineCellar,
  CH: steady,
  CM: steady,
  HB: steady,
  MAF: steady,
  MB: steady,
};

/*
 * Maps the name of a phase to what is shown for it: title key, animation, progress bar and
 * buttons. Small builders such as `resting`, `running` and `endless` make the descriptions, and
 * the maps for the appliance types are put together from them by spreading. Where two spreads know
 * the same phase the later one wins, so their order decides what is shown. The button objects are
 * shared between phases and maps; changing one in place would change it everywhere.
 */
import { BLPhases, OVPhases } from './cookingPhases';
import { EnumWaterHeaterPhase, RacStates, RobotPhases } from './homePhases';
import { TumbleDryerPhase, WashingPhase } from './laundryPhases';
import type { PhaseButton, PhaseDescription, PhaseMap } from './PhaseDescription';

const COMMANDS = 'WASHING_CMD&CTRL.COMMANDS';

/**
 * Comes second beside pause or resume, and first where no pause is offered.
 */
const stop: PhaseButton = { label: `${COMMANDS}.STOP`, icon: 'stop', buttonType: 'STOP_CYCLE' };
/**
 * Carries the same `buttonType` as `resume`, so code that looks at the type alone can't tell which
 * of the two was pressed. They differ in label and icon.
 */
const pause: PhaseButton = { label: `${COMMANDS}.PAUSE`, icon: 'pause', buttonType: 'PAUSE_CYCLE' };
/** The same button, which goes on with a paused program. */
const resume: PhaseButton = { label: `${COMMANDS}.RESUME`, icon: 'play', buttonType: 'PAUSE_CYCLE' };
const startNow: PhaseButton = { label: `${COMMANDS}.START_NOW`, icon: 'play', buttonType: 'SCHEDULE_START_NOW' };
const cancelSchedule: PhaseButton = {
  label: `${COMMANDS}.CANCEL_SCHEDULE`,
  icon: 'stop',
  buttonType: 'SCHEDULE_CANCEL',
};
/**
 * Has a type of its own rather than SCHEDULE_CANCEL, though SMART_GRID_ON shows the same animation
 * as SCHEDULED.
 */
const disableSmartGrid: PhaseButton = {
  label: `${COMMANDS}.DISABLE_SMART_GRID`,
  icon: 'stop',
  buttonType: 'DISABLE_SMART_GRID_SCHEDULE',
};

/** A phase with a title of its own. */
const phase = (name: string, more: PhaseDescription = {}): PhaseDescription => ({
  title: `WASHING_CMD&CTRL.PHASE_${name}.TITLE`,
  ...more,
});
/**
 * Without an animation name the spread adds nothing, so the key stays absent. No button is set
 * either: `starting` and `endless` add theirs to the result.
 */
const resting = (name: string, portholeAnimationJson?: string) =>
  phase(name, { hideProgressBar: true, ...(portholeAnimationJson && { portholeAnimationJson }) });
/**
 * The progress bar stays visible, as `hideProgressBar` isn't set. Stop is second here, in `paused`
 * and in `starting`, so it keeps its place when a program is paused.
 */
const running = (name: string, portholeAnimationJson: string) =>
  phase(name, {
    portholeAnimationJson,
    variantProgressBar: 'running',
    primaryButton: pause,
    secondaryButton: stop,
  });
/**
 * The animation can be replaced for another kind of pause: GNPAUSE passes 'night' and keeps both
 * buttons.
 */
const paused = (name: string, portholeAnimationJson = 'pause') =>
  phase(name, {
    portholeAnimationJson,
    variantProgressBar: 'paused',
    primaryButton: resume,
    secondaryButton: stop,
  });
/** It may run already. The buttons have the same places as then. */
const starting = (name: string) => ({ ...resting(name, 'processing'), primaryButton: pause, secondaryButton: stop });
/** Something runs that has no known end. */
const endless = (name: string, portholeAnimationJson?: string, button = stop) => ({
  ...resting(name, portholeAnimationJson),
  primaryButton: button,
});

/** Phases that every laundry appliance and dishwasher knows. */
const common: PhaseMap = {
  UNKNOWN_STATUS: resting('UNKNOWN_STATUS'),
  PROCESSING: starting('PROCESSING'),
  STARTING_PROGRAM: starting('STARTING_PROGRAM'),
  ENDING_PROGRAM: resting('ENDING_PROGRAM', 'processing'),
  PAUSING_PROGRAM: resting('PAUSING_PROGRAM', 'processing'),
  RESUMING_PROGRAM: resting('RESUMING_PROGRAM', 'processing'),
  ERROR: resting('ERROR'),
  NOTCONNECTED: resting('NOTCONNECTED'),
  READY: resting('READY', 'ready'),
  SCHEDULED: phase('SCHEDULED', {
    hideProgressBar: true,
    portholeAnimationJson: 'schedule',
    primaryButton: startNow,
    secondaryButton: cancelSchedule,
  }),
  RUNNING: running('RUNNING', 'running'),
  PAUSE: paused('PAUSE'),
  SKIP_PHASE: endless('SKIP_PHASE', 'processing'),
  END_MODE: resting('END_MODE', 'ready'),
};

/**
 * Looks like `stop` but has the type STOP_COOK. That's why WATER_DISCHARGE hands it to `endless`,
 * which would otherwise put in STOP_CYCLE.
 */
const stopCooking: PhaseButton = { label: `${COMMANDS}.STOP`, icon: 'stop', buttonType: 'STOP_COOK' };
const moreTime: PhaseButton = { label: `${COMMANDS}.ADDITIONAL_TIME`, icon: 'plus', buttonType: 'ADDITIONAL_TIME' };
/**
 * Stop is the primary button, since these phases offer no pause. Of them, just COOKING passes a
 * second button.
 */
const cooking = (name: string, secondaryButton?: PhaseButton) =>
  phase(name, { variantProgressBar: 'running', primaryButton: stopCooking, secondaryButton });

/**
 * Spread after `common` in `phaseDataMap`, so these entries win for a name that both know. A title
 * needn't follow the phase's name: SELECTION is shown as READY, and NOT_CONNECTED takes the title
 * key of NOTCONNECTED.
 */
const kitchen: PhaseMap = {
  [OVPhases.NOT_CONNECTED]: resting('NOTCONNECTED'),
  [OVPhases.SELECTION]: resting('READY', 'ready'),
  [OVPhases.PREHEATING]: cooking('PREHEATING'),
  [OVPhases.COOKING]: cooking('COOKING', moreTime),
  [OVPhases.WATER_DISCHARGE]: endless('WATER_DISCHARGE', 'processing', stopCooking),
  // Whether the food is done isn't known.
  [OVPhases.END]: resting('END', 'ready'),
  [BLPhases.BLENDING]: cooking('BLENDING'),
};

/** Phases without an end: they can't be paused. */
const untilToldOtherwise: PhaseMap = Object.fromEntries(
  [...Object.values(RacStates), ...Object.values(RobotPhases), 'OFF', 'STERILIZING'].map((name) => [
    name,
    resting(name),
  ]),
);

/** Washing machines, washer-dryers, and every type without a map of its own. */
export const phaseDataMap: PhaseMap = {
  ...untilToldOtherwise,
  ...common,
  ...kitchen,
  [RobotPhases.CLEANING]: endless('CLEANING'),
  [WashingPhase.CALIBRATION]: endless('CALIBRATION', 'processing'),
  [WashingPhase.GNPAUSE]: paused('GNPAUSE', 'night'),
  [WashingPhase.WEIGHTING]: running('WEIGHTING', 'weighting'),
  [WashingPhase.PRE_WASHING]: running('PRE_WASHING', 'washing'),
  [WashingPhase.COLD_PRE_WASH]: running('COLD_PRE_WASH', 'washing'),
  [WashingPhase.HOT_PRE_WASH]: running('HOT_PRE_WASH', 'washing'),
  [WashingPhase.HEATING]: running('HEATING', 'heating'),
  [WashingPhase.WASHING]: running('WASHING', 'washing'),
  [WashingPhase.RINSE]: running('RINSE', 'rinse'),
  [WashingPhase.HOT_RINSE]: running('HOT_RINSE', 'rinse'),
  [WashingPhase.SPIN]: running('SPIN', 'spin'),
  [WashingPhase.STEAM]: running('STEAM', 'steam'),
  [WashingPhase.REFRESH]: running('REFRESH', 'steam'),
  [WashingPhase.DRYING]: running('DRYING', 'dry'),
  [WashingPhase.HEAT_STROKE]: running('HEAT_STROKE', 'dryWarm'),
  [WashingPhase.TUMBLING]: running('TUMBLING', 'dry'),
  [WashingPhase.TUMBLING_START]: endless('TUMBLING_START', 'dry'),
  [WashingPhase.KEEP_FRESH_MODE]: endless('KEEP_FRESH_MODE', 'dry'),
  [WashingPhase.STOP_CYCLE]: resting('STOP_CYCLE', 'processing'),
  [WashingPhase.EMPTY_TANK]: resting('EMPTY_TANK', 'ready'),
  [WashingPhase.CHECKUP]: endless('CHECKUP', 'processing'),
  [WashingPhase.SMART_GRID_ON]: phase('SMART_GRID_ON', {
    hideProgressBar: true,
    portholeAnimationJson: 'schedule',
    primaryButton: disableSmartGrid,
  }),
};

/**
 * Starts from `common` alone, so phases such as COOKING or SPIN have no entry here. TUMBLING_TD
 * borrows the title of TUMBLING_START.
 */
export const phaseDataMapTD: PhaseMap = {
  ...common,
  [TumbleDryerPhase.ERROR_FULL_TANK]: resting('ERROR_FULL_TANK'),
  [TumbleDryerPhase.HEAT_STROKE]: running('HEAT_STROKE', 'dryWarm'),
  [TumbleDryerPhase.DRYING]: running('DRYING', 'dry'),
  [TumbleDryerPhase.COOLDOWN]: running('COOLDOWN', 'dry'),
  [TumbleDryerPhase.TUMBLING_TD]: endless('TUMBLING_START', 'dry'),
};

/** A dishwasher is paused by opening its door, so it only offers to stop. */
const washingUp = (name: string) => ({ ...running(name, 'running'), primaryButton: stop, secondaryButton: undefined });
/** In some languages dishes aren't washed like laundry. */
const withOwnTitle = (name: string) => ({ ...washingUp(name), title: `DW_CMD&CTRL.PHASE_${name}.TITLE` });

/**
 * Replaces entries of the washing machine's map, which must therefore be spread first. RINSE, for
 * example, loses its 'rinse' animation and its pause button; it gets 'running', stop as its one
 * button, and a title key that begins with `DW_CMD&CTRL`. HEATING, STEAM, DRYING and RUNNING keep
 * the shared titles. The explicit undefined for `secondaryButton` is needed, as the spread
 * description would otherwise leave a second stop button.
 */
export const phaseDataMapDW: PhaseMap = {
  ...phaseDataMap,
  ...Object.fromEntries(['HEATING', 'STEAM', 'DRYING', 'RUNNING'].map((name) => [name, washingUp(name)])),
  ...Object.fromEntries(
    ['PRE_WASHING', 'COLD_PRE_WASH', 'HOT_PRE_WASH', 'WASHING', 'RINSE', 'HOT_RINSE'].map((name) => [
      name,
      withOwnTitle(name),
    ]),
  ),
  [WashingPhase.PAUSE]: { ...paused('PAUSE'), primaryButton: stop, secondaryButton: undefined },
  [WashingPhase.PROCESSING]: endless('PROCESSING', 'processing'),
  [WashingPhase.STARTING_PROGRAM]: endless('STARTING_PROGRAM', 'processing'),
};

const schedule: PhaseButton = {
  label: 'WH_CMD&CTRL.COMMANDS.SCHEDULE',
  icon: 'time-schedule',
  buttonType: 'NEW_SCHEDULE',
};
/**
 * RUNNING goes without it, and so do the phases that are built with `resting`.
 */
const tank = { svg: 'waterTank', literOfWater: true };
/**
 * `more` is spread last, so it can add to the defaults or replace them. The schedule button is one
 * of the defaults; OFF, ERROR, NOTCONNECTED and REMOTE_CONTROL_OFF use `resting` and so have no
 * button.
 */
const waterHeater = (name: string, portholeAnimationJson: string, more: PhaseDescription = {}) =>
  phase(name, { hideProgressBar: true, portholeAnimationJson, primaryButton: schedule, ...more });

/** Water heaters and air purifiers. */
export const phaseDataMapWaterHeater: PhaseMap = {
  [EnumWaterHeaterPhase.READY]: waterHeater('READY', 'ready', { buttonSpecial: tank }),
  [EnumWaterHeaterPhase.SCHEDULED]: waterHeater('SCHEDULED', 'schedule', {
    buttonSpecial: tank,
    animationWidth: 230,
    animationHeight: 280,
    marginRight: -40,
  }),
  [EnumWaterHeaterPhase.RUNNING]: waterHeater('RUNNING', 'ready'),
  [EnumWaterHeaterPhase.HEATING]: waterHeater('HEATING', 'heating', { buttonSpecial: tank }),
  [EnumWaterHeaterPhase.KEEP_WARM]: waterHeater('KEEP_WARM', 'ready', { buttonSpecial: tank }),
  [EnumWaterHeaterPhase.STERILIZING]: waterHeater('STERILIZING', 'heating', { buttonSpecial: tank }),
  [EnumWaterHeaterPhase.OFF]: resting('OFF'),
  [EnumWaterHeaterPhase.NOTCONNECTED]: resting('NOTCONNECTED'),
  [EnumWaterHeaterPhase.ERROR]: resting('ERROR'),
  [EnumWaterHeaterPhase.REMOTE_CONTROL_OFF]: resting('REMOTE_CONTROL_OFF'),
};

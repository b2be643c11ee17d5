/*
 * Decides what the status panel shows for a robot: title, drawing and buttons, with the
 * confirmation that each button needs. The buttons are constants that the views share and vary by
 * spreading, so a change to one reaches each view that uses it. robotViewOf checks the fault code
 * first, then looks up the phase, and falls back to the disconnected view.
 */
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import type { Phase } from '@/appliances/model/phases/Phase';
import { RobotPhases } from '@/appliances/model/phases/homePhases';
import { GoToDock, PlanCleaning, StartCleaning, StopCleaning } from '@/generated/icons/robot';
import type { Portrait } from '@/media/appliances/model/Drawing';

/** The actions that the status panel can trigger on the dashboard. */
export type RobotAction = 'startProgram' | 'scheduleProgram' | 'stopProgram' | 'resumeProgram' | 'backToDock';

export interface RobotButton {
  /** A text key. */
  label: string;
  icon: AnyIcon;
  action: RobotAction;
  /**
   * Only for backToDock: '1' sends the robot to its dock, '0' ends its return.
   */
  parameters?: { returnToBase: '0' | '1' };
  /** The confirmation before the action, by the key under which its "Don't show this again" is stored. */
  asks?: 'CloseRobotBackToDock' | 'CloseRobotStop';
  /** Whether it's the highlighted button. */
  isMain?: boolean;
  /** Only shows the icon. */
  isRound?: boolean;
  /** Takes a whole row. */
  isWide?: boolean;
  /** Disabled always, or while a command is pending. */
  isOff?: 'always' | 'whileSending';
}

export interface RobotView {
  /**
   * A text key, like the labels of the buttons.
   */
  title: string;
  portrait: Pick<Portrait, 'state' | 'variant'>;
  buttons: readonly RobotButton[];
  /** Whether to offer the sound for finding the robot. */
  hasFindMe?: boolean;
}

const command = (name: string) => `ROBOT_CMD&CTRL.COMMANDS.${name}`;
/**
 * The names differ from the phases in places, such as READY for STANDBY, so they can't be derived
 * from them.
 */
const titleOf = (name: string) => `ROBOT_CMD&CTRL.PHASE_${name}.TITLE`;

const start: RobotButton = {
  label: command('START'),
  icon: StartCleaning,
  action: 'startProgram',
  isMain: true,
};
const schedule: RobotButton = { label: command('DELAYED_START'), icon: PlanCleaning, action: 'scheduleProgram' };
/**
 * Has to be spread after the button to win. The const assertion keeps 'always' from widening to
 * string, which isOff wouldn't accept.
 */
const off = { isOff: 'always' } as const;
const dock: RobotButton = {
  label: 'RVC.TO_DOCK',
  icon: GoToDock,
  action: 'backToDock',
  parameters: { returnToBase: '1' },
  asks: 'CloseRobotBackToDock',
};
export const stop: RobotButton = {
  label: command('STOP'),
  icon: StopCleaning,
  action: 'stopProgram',
  asks: 'CloseRobotStop',
  isMain: true,
};
const resume: RobotButton = { label: command('RESUME'), icon: StartCleaning, action: 'resumeProgram' };
/**
 * Looks like the stop button, but takes back the order to return instead of ending a program. The
 * explicit undefined removes the confirmation inherited from stop.
 */
const stopReturning: RobotButton = {
  ...stop,
  action: 'backToDock',
  parameters: { returnToBase: '0' },
  asks: undefined,
};

/**
 * Also the fallback for a missing phase or one without a view, so its buttons are disabled.
 */
const notConnected: RobotView = {
  title: titleOf('NOTCONNECTED'),
  portrait: { state: 'offline' },
  buttons: [
    { ...schedule, ...off },
    { ...start, ...off },
  ],
};

/**
 * Replaces the view of any phase while there's a fault code. It still offers the sound, unlike the
 * view of the ERROR phase.
 */
const faulty: RobotView = {
  title: 'RVC.MODE.ERROR',
  portrait: { state: 'working', variant: 'stuck' },
  buttons: notConnected.buttons,
  hasFindMe: true,
};

/**
 * Also the base for starting and ending a program, which only replace the title.
 */
const cleaning: RobotView = { title: titleOf('CLEANING'), portrait: { state: 'working' }, buttons: [dock, stop] };

/**
 * Partial on purpose of the type: a phase without an entry, such as RINSE, gets notConnected. With
 * the code '00', CLEANING gives its own view, but with '04' it gives faulty. When paused, the dock
 * button shrinks to an icon beside resume and stop.
 */
const views: { readonly [Name in Phase]?: RobotView } = {
  [RobotPhases.PAUSE]: {
    title: titleOf('PAUSE'),
    portrait: { state: 'working', variant: 'paused' },
    buttons: [resume, { ...dock, isRound: true }, stop],
  },
  STARTING_PROGRAM: { ...cleaning, title: 'WASHING_CMD&CTRL.PHASE_STARTING_PROGRAM.TITLE' },
  ENDING_PROGRAM: { ...cleaning, title: 'WASHING_CMD&CTRL.PHASE_ENDING_PROGRAM.TITLE' },
  [RobotPhases.CLEANING]: cleaning,
  [RobotPhases.CHARGING]: {
    title: titleOf('CHARGING'),
    portrait: { state: 'working', variant: 'docked' },
    buttons: [schedule, start],
    hasFindMe: true,
  },
  [RobotPhases.STANDBY]: {
    title: titleOf('READY'),
    portrait: { state: 'idle' },
    buttons: [{ ...start, isOff: 'whileSending', isWide: true }, schedule, dock],
  },
  [RobotPhases.BACK_TO_DOCK]: {
    title: titleOf('BACK_DOCK'),
    portrait: { state: 'working', variant: 'homeward' },
    buttons: [stopReturning],
    hasFindMe: true,
  },
  [RobotPhases.ERROR]: { ...notConnected, title: titleOf('ERROR') },
};

/** A fault has priority over any phase. */
export const robotViewOf = (phase: Phase | undefined, errorCode: string): RobotView =>
  errorCode === '00' ? ((phase && views[phase]) ?? notConnected) : faulty;

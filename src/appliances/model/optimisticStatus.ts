import type { ApplianceType } from './ApplianceType';
import type { CommandName, CommandPayload } from './CommandPayload';
import { WashingPhase } from './phases/laundryPhases';

/** Every family with such phases gives them the same names. */
const statuses: Partial<Record<CommandName, WashingPhase>> = {
  startProgram: WashingPhase.STARTING_PROGRAM,
  pauseProgram: WashingPhase.PAUSING_PROGRAM,
  resumeProgram: WashingPhase.RESUMING_PROGRAM,
  stopProgram: WashingPhase.ENDING_PROGRAM,
};
const types = new Set<string | undefined>([
  ...(['WM', 'WD', 'LC', 'TD', 'DW', 'NC'] satisfies ApplianceType[]),
  ...(['OV', 'MW', 'TO', 'AF', 'KT', 'BL', 'RVC'] satisfies ApplianceType[]),
]);

/** The status to show while a command is in progress. */
export const optimisticStatus = (applianceType: string | undefined, commandName: CommandName) =>
  types.has(applianceType) ? statuses[commandName] : undefined;

/** Whether the command starts, pauses or stops a program, and isn't just a setting. */
export const isProgramCommand = (commandName: CommandName) => commandName in statuses;

/** Whether the command tells the appliance, or one of its units, to run or not. */
export const setsRun = ({ commandName, parameters }: CommandPayload) =>
  isProgramCommand(commandName) || parameters?.onOffStatus === '1';

/** Whether the command ends or halts something that may hurt. */
export const isUrgent = (commandName: CommandName) => commandName === 'stopProgram' || commandName === 'pauseProgram';

import type { CommandName } from '@/appliances/model/CommandPayload';
import type { ButtonType, ModalDisableSmartGridType } from '@/appliances/model/phases/PhaseDescription';
import { WashPopupSettings } from '../../../settings/notifications/model/popupMarks';

/** What a button below the hero does. */
export interface CycleAction {
  command?: CommandName;
  withdrawsPlan?: boolean;
  /** Asked first. It has the texts `LAUNDRY.ASK.${question}.…`. */
  question?: ButtonType | ModalDisableSmartGridType;
  /** The mark with which a person has turned the question off. */
  mark?: string;
}

const { STOP, SCHEDULE } = WashPopupSettings;

const actions: { readonly [Type in ButtonType]?: CycleAction } = {
  PAUSE_CYCLE: { command: 'pauseProgram' },
  STOP_CYCLE: { command: 'stopProgram', question: 'STOP_CYCLE', mark: STOP },
  SCHEDULE_CANCEL: { command: 'stopProgram', question: 'SCHEDULE_CANCEL', mark: SCHEDULE },
  SCHEDULE_START_NOW: { command: 'startProgram', question: 'SCHEDULE_START_NOW' },
  DISABLE_SMART_GRID_SCHEDULE: { withdrawsPlan: true, question: 'DISABLE_SMART_GRID' },
};

/** A plan would start the appliance again, so a stop ends the plan too. */
const underPlan: typeof actions = {
  STOP_CYCLE: { command: 'stopProgram', withdrawsPlan: true, question: 'STOP_WASHING' },
  SCHEDULE_CANCEL: { command: 'stopProgram', withdrawsPlan: true, question: 'STOP_SCHEDULE' },
};

export function cycleActionOf(type: ButtonType, isPaused: boolean, hasPlan: boolean): CycleAction | undefined {
  if (type === 'PAUSE_CYCLE' && isPaused) return { command: 'resumeProgram' };
  return (hasPlan && underPlan[type]) || actions[type];
}

/** Only a program that is known can be started ahead of its time. */
export const isPrimaryButtonDisabled = (action: CycleAction, commandId: string | undefined) =>
  action.command === 'startProgram' && !commandId;

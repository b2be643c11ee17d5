import type { CommandName } from '@/appliances/model/CommandPayload';
import type { ButtonType, ModalDisableSmartGridType } from '@/appliances/model/phases/PhaseDescription';
import { WashPopupSettings } from '../../../settings/notifications/model/popupMarks';

/** What a button below the hero does. */
export interface CycleAction {
  command?: CommandName;
  withdrawsPlan?: boolean;
  /** Asks for confirmation first. The text keys are `LAUNDRY.ASK.${question}.…`. */
  question?: ButtonType | ModalDisableSmartGridType;
  /** The key under which "Don't show this again" is stored for the question. */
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

/** With an energy plan, a stop also cancels the plan, as that would start the appliance again. */
const underPlan: typeof actions = {
  STOP_CYCLE: { command: 'stopProgram', withdrawsPlan: true, question: 'STOP_WASHING' },
  SCHEDULE_CANCEL: { command: 'stopProgram', withdrawsPlan: true, question: 'STOP_SCHEDULE' },
};

export function cycleActionOf(type: ButtonType, isPaused: boolean, hasPlan: boolean): CycleAction | undefined {
  if (type === 'PAUSE_CYCLE' && isPaused) return { command: 'resumeProgram' };
  return (hasPlan && underPlan[type]) || actions[type];
}

/** A scheduled program can only be started early if the app knows which one it is. */
export const isPrimaryButtonDisabled = (action: CycleAction, commandId: string | undefined) =>
  action.command === 'startProgram' && !commandId;

import { applianceTimeoutModalContent } from '../live/model/applianceTimeoutModalContent';
import type { ApplianceTimeoutErrors } from './ApplianceTimeoutErrors';
import type { CommandName } from './CommandPayload';
import { isUrgent } from './optimisticStatus';

/** What an appliance may name as the reason of its refusal. The maker may have others. */
type RefusalReason = 'WRONG_STATE' | 'DOOR_OPEN' | 'REMOTE_CONTROL_OFF' | 'APPLIANCE_IN_ERROR' | 'NOT_CONNECTED';

/** Why a command has failed, or isn't confirmed. */
export type CommandProblem =
  /** The appliance itself has refused it, for no known reason. */
  | 'COMMAND_REFUSED'
  | RefusalReason
  /** It isn't the person's any more, nor their family's. Its pages close, so a toast tells it. */
  | 'APPLIANCE_GONE'
  /** The cloud couldn't pass it on. */
  | 'COMMAND_FAILED'
  | 'COMMAND_NOT_SENT'
  /** The appliance has no such program or value, so it hasn't been sent. */
  | 'COMMAND_IMPOSSIBLE'
  /** It was to be sent again so late that nobody expects it any more. */
  | 'START_OUTDATED'
  /** It may have been carried out: the person should check before sending it again. */
  | 'COMMAND_UNCONFIRMED'
  | ApplianceTimeoutErrors;

const { confirmText, cancelText } = applianceTimeoutModalContent.COMMAND_NOT_RECEIVED;

const content = (name: string) => ({
  title: `APPLIANCE_COMMAND.${name}.TITLE`,
  description: `APPLIANCE_COMMAND.${name}.DESCRIPTION`,
  confirmText,
  cancelText,
});

export const refusals: Record<RefusalReason, ReturnType<typeof content>> = {
  WRONG_STATE: content('WRONG_STATE'),
  DOOR_OPEN: content('DOOR_OPEN'),
  REMOTE_CONTROL_OFF: content('REMOTE_CONTROL_OFF'),
  APPLIANCE_IN_ERROR: content('APPLIANCE_IN_ERROR'),
  NOT_CONNECTED: content('NOT_CONNECTED'),
};

export const refusalFor = (reason: unknown): CommandProblem =>
  typeof reason === 'string' && Object.hasOwn(refusals, reason) ? (reason as RefusalReason) : 'COMMAND_REFUSED';

/** The text keys of the error message, which offers to send the command again. */
export const commandProblemContent: Record<
  Exclude<CommandProblem, 'APPLIANCE_GONE'>,
  Record<keyof ReturnType<typeof content>, string>
> = {
  ...applianceTimeoutModalContent,
  ...refusals,
  COMMAND_REFUSED: content('REFUSED'),
  COMMAND_FAILED: content('FAILED'),
  COMMAND_NOT_SENT: content('NOT_SENT'),
  COMMAND_IMPOSSIBLE: content('IMPOSSIBLE'),
  START_OUTDATED: content('OUTDATED'),
  COMMAND_UNCONFIRMED: content('UNCONFIRMED'),
};

export const canBeSentAgain = (problem: CommandProblem) =>
  problem !== 'COMMAND_IMPOSSIBLE' && problem !== 'START_OUTDATED';

/** Whether the command has certainly not been executed. After a timeout or a lost answer it may have been. */
export const wasNotCarriedOut = (problem: CommandProblem) =>
  problem !== 'COMMAND_UNCONFIRMED' && problem !== 'START_OUTDATED' && !(problem in applianceTimeoutModalContent);

export const NOT_STOPPED = 'APPLIANCE_COMMAND.NOT_STOPPED';

/** The texts about a failed command. After a stop or a pause they send people to the appliance, which may still run. */
export function problemTexts(problem: keyof typeof commandProblemContent, failed: CommandName | undefined) {
  const texts = commandProblemContent[problem];
  if (!failed || !isUrgent(failed) || problem === 'WRONG_STATE') return texts;
  const { description } = applianceTimeoutModalContent.STATUS_CHANGE_TIMEOUT;
  return { ...texts, description: wasNotCarriedOut(problem) ? NOT_STOPPED : description };
}

import { applianceTimeoutModalContent } from '../live/model/applianceTimeoutModalContent';
import type { ApplianceTimeoutErrors } from './ApplianceTimeoutErrors';

/** Why a command has failed, or isn't confirmed. */
export type CommandProblem =
  /** The appliance itself has refused it. */
  | 'COMMAND_REFUSED'
  /** The cloud couldn't pass it on. */
  | 'COMMAND_FAILED'
  | 'COMMAND_NOT_SENT'
  /** The appliance has no such program or value, so it hasn't been sent. */
  | 'COMMAND_IMPOSSIBLE'
  /** It may have been carried out: the person should check before sending it again. */
  | 'COMMAND_UNCONFIRMED'
  | ApplianceTimeoutErrors;

const notCarriedOut = new Set<CommandProblem>([
  'COMMAND_REFUSED',
  'COMMAND_FAILED',
  'COMMAND_NOT_SENT',
  'COMMAND_IMPOSSIBLE',
]);

/** Whether the command has certainly not been executed. After other problems it may have been. */
export const wasNotCarriedOut = (problem: CommandProblem) => notCarriedOut.has(problem);

const { confirmText, cancelText } = applianceTimeoutModalContent.COMMAND_NOT_RECEIVED;

const content = (name: string) => ({
  title: `APPLIANCE_COMMAND.${name}.TITLE`,
  description: `APPLIANCE_COMMAND.${name}.DESCRIPTION`,
  confirmText,
  cancelText,
});

/** The text keys of the error message, which offers to send the command again. */
export const commandProblemContent: Record<CommandProblem, Record<keyof ReturnType<typeof content>, string>> = {
  ...applianceTimeoutModalContent,
  COMMAND_REFUSED: content('REFUSED'),
  COMMAND_FAILED: content('FAILED'),
  COMMAND_NOT_SENT: content('NOT_SENT'),
  COMMAND_IMPOSSIBLE: content('IMPOSSIBLE'),
  COMMAND_UNCONFIRMED: content('UNCONFIRMED'),
};

import { applianceTimeoutModalContent } from '../live/model/applianceTimeoutModalContent';
import type { ApplianceTimeoutErrors } from './ApplianceTimeoutErrors';

/** Why a command was not carried out, or isn't known to be. */
export type CommandProblem =
  /** The appliance itself has said no. */
  | 'COMMAND_REFUSED'
  /** The cloud didn't pass it on. */
  | 'COMMAND_FAILED'
  | 'COMMAND_NOT_SENT'
  /** It may have got through: the person should look before sending it again. */
  | 'COMMAND_UNCONFIRMED'
  | ApplianceTimeoutErrors;

const { confirmText, cancelText } = applianceTimeoutModalContent.COMMAND_NOT_RECEIVED;

const content = (name: string) => ({
  title: `APPLIANCE_COMMAND.${name}.TITLE`,
  description: `APPLIANCE_COMMAND.${name}.DESCRIPTION`,
  confirmText,
  cancelText,
});

/** The text keys with which a person is told of it, and offered to send the command again. */
export const commandProblemContent: Record<CommandProblem, Record<keyof ReturnType<typeof content>, string>> = {
  ...applianceTimeoutModalContent,
  COMMAND_REFUSED: content('REFUSED'),
  COMMAND_FAILED: content('FAILED'),
  COMMAND_NOT_SENT: content('NOT_SENT'),
  COMMAND_UNCONFIRMED: content('UNCONFIRMED'),
};

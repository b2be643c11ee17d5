import { applianceTimeoutModalContent } from '../live/model/applianceTimeoutModalContent';
import type { ApplianceTimeoutErrors } from './ApplianceTimeoutErrors';

/** Why a command was not carried out: the cloud refused it, it never got there, or the appliance is silent. */
export type CommandProblem = 'COMMAND_REFUSED' | 'COMMAND_NOT_SENT' | ApplianceTimeoutErrors;

const { confirmText, cancelText } = applianceTimeoutModalContent.COMMAND_NOT_RECEIVED;

/** The text keys with which a person is told of it, and offered to send the command again. */
export const commandProblemContent: Record<
  CommandProblem,
  { title: string; description: string; confirmText: string; cancelText: string }
> = {
  ...applianceTimeoutModalContent,
  COMMAND_REFUSED: {
    title: 'APPLIANCE_COMMAND.REFUSED.TITLE',
    description: 'APPLIANCE_COMMAND.REFUSED.DESCRIPTION',
    confirmText,
    cancelText,
  },
  COMMAND_NOT_SENT: {
    title: 'APPLIANCE_COMMAND.NOT_SENT.TITLE',
    description: 'APPLIANCE_COMMAND.NOT_SENT.DESCRIPTION',
    confirmText,
    cancelText,
  },
};

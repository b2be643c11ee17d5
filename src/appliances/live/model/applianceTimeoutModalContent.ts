/*
 * Builds the text keys for three timeout errors: title and description differ by error, the two
 * buttons are shared.
 */
import { ApplianceTimeoutErrors } from '../../model/ApplianceTimeoutErrors';

/**
 * The error's value becomes part of the keys, so changing it also changes which texts are looked
 * up.
 */
const content = (error: ApplianceTimeoutErrors) => ({
  title: `APPLIANCE_TIMEOUT.${error}.TITLE`,
  description: `APPLIANCE_TIMEOUT.${error}.DESCRIPTION`,
  confirmText: 'APPLIANCE_TIMEOUT.SEND_AGAIN',
  cancelText: 'APPLIANCE_TIMEOUT.CLOSE',
});

/** The text keys of the popup about an appliance that doesn't respond. */
export const applianceTimeoutModalContent = {
  COMMAND_NOT_RECEIVED: content(ApplianceTimeoutErrors.COMMAND_NOT_RECEIVED),
  APPLIANCE_NOT_REACHED: content(ApplianceTimeoutErrors.APPLIANCE_NOT_REACHED),
  STATUS_CHANGE_TIMEOUT: content(ApplianceTimeoutErrors.STATUS_CHANGE_TIMEOUT),
} as const;

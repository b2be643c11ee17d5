/**
 * Picks the texts for an unlinking's result. Only the exact status 'error' gives the failure
 * texts; null, undefined and other statuses give the success ones. The values are untranslated
 * keys.
 */
const failed = {
  title: 'SMART_SOLAR.MODAL_ERROR_TITLE',
  description: 'SMART_SOLAR.MODAL_ERROR_DESCRIPTION',
  primaryButton: 'ENROLLMENT_COMMON.APPLIANCE_CONNECTION_STATUS_ERROR_BLE.BUTTON',
  secondaryButton: 'GLOBALS.GENERAL.CANCEL',
};

const unlinked = {
  title: 'SMART_SOLAR.SUCCESSFULLY_UNLINKED_TITLE',
  description: 'SMART_SOLAR.SUCCESSFULLY_UNLINKED_DESCRIPTION',
  primaryButton: 'GLOBALS.GENERAL.GOT_IT',
  secondaryButton: 'GLOBALS.GENERAL.CANCEL',
};

/** The text keys of an unlinking's result. */
export const responseUnlinking = (status: string | null | undefined) => (status === 'error' ? failed : unlinked);

import { isSmartTariffProvider } from './providers';

const afterError = { title: 'SMART_SOLAR.MODAL_ERROR_TITLE', description: 'SMART_SOLAR.MODAL_ERROR_DESCRIPTION' };
const ofTariff = {
  title: 'SMART_SOLAR.SMART_TARIFF.MODAL_TITLE',
  description: 'SMART_SOLAR.SMART_TARIFF.MODAL_DESCRIPTION',
};
const ofSolar = { title: 'SMART_SOLAR.MODAL_TITLE', description: 'SMART_SOLAR.MODAL_DESCRIPTION' };

/** The text keys of the confirmation before an unlinking. `isError` is true if the last one has failed. */
export const modalContent = (isError: boolean, providerType: string | undefined) => ({
  ...(isError ? afterError : isSmartTariffProvider(providerType) ? ofTariff : ofSolar),
  primaryButton: 'SMART_SOLAR.MODAL_CONFIRM_BUTTON',
  secondaryButton: 'GLOBALS.GENERAL.CANCEL',
});

/** Shown while an unlinking is in progress. */
export const unlinkingContent = {
  title: 'SMART_SOLAR.SENT_REQUEST_TITLE',
  description: 'SMART_SOLAR.SENT_REQUEST_DESCRIPTION',
  primaryButton: 'GLOBALS.GENERAL.GOT_IT',
};

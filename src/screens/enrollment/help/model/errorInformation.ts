import { translate } from '@/app/core/translate';

const errors = (...numbers: number[]) =>
  numbers.map((number) => ({ text: `ENROLLMENT_COMMON.SOLUTIONS.POSSIBLE_ERRORS_${number}` }));
const unplugging = (mayBeInstalling: boolean) => (mayBeInstalling ? [{ text: 'OTA.TIP_POWER' }] : errors(5));
const wifiErrors = (...numbers: number[]) =>
  numbers.map((number) => ({ text: `ENROLLMENT_COMMON.SOLUTIONS.WIFI_NETWORK_ERROR_${number}` }));

/*
 * What is said of a failure for which the cloud has no guide. `isWifi`: the appliance was reached, but not the home
 * network. `isAlternative`: it was tried through its access point, not by Bluetooth.
 */

export const pageTitle = (isWifi: boolean) =>
  isWifi
    ? 'ENROLLMENT_COMMON.APPLIANCE_CONNECTION_STATUS_ERROR_INFO.TITLE_WIFI_NETWORK'
    : 'ENROLLMENT_COMMON.APPLIANCE_CONNECTION_STATUS_ERROR_INFO.TITLE';

export const pageSubtitle = (isWifi: boolean) =>
  translate(
    isWifi
      ? 'ENROLLMENT_COMMON.APPLIANCE_CONNECTION_STATUS_ERROR_INFO.SUBTITLE_WIFI_NETWORK'
      : 'ENROLLMENT_COMMON.APPLIANCE_CONNECTION_STATUS_ERROR_INFO.SUBTITLE',
  );

/** The titles of the first card, the second card and the contacts. */
export const getRightCardTitle = (isWifi: boolean) =>
  isWifi
    ? [undefined, undefined, 'ENROLLMENT_COMMON.SOLUTIONS.ASSISTANCE_TITLE']
    : ['ENROLLMENT_COMMON.SOLUTIONS.POSSIBLE_ERROR_TITLE', 'ENROLLMENT_COMMON.SOLUTIONS.POSSIBLE_ERRORS_TITLE'];

export function descriptionsFirstCard(isWifi: boolean, isAlternative: boolean, mayBeInstalling: boolean) {
  if (isWifi) return wifiErrors(1, 2);
  return isAlternative ? [...errors(1, 3), ...unplugging(mayBeInstalling)] : errors(1, 2, 3);
}

export function descriptionsSecondCard(isWifi: boolean, isAlternative: boolean, mayBeInstalling: boolean) {
  if (isWifi) return wifiErrors(3, 4);
  return isAlternative ? errors(6, 7) : [...errors(4), ...unplugging(mayBeInstalling)];
}

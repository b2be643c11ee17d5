import type { FwErrors } from '../radio/model/FwErrors';

/** Why an enrollment has ended without the appliance. */
export type EnrollmentErrorCode =
  | FwErrors
  /** The Bluetooth link can't be made, or has dropped. */
  | 'BLE_ERROR'
  /** The appliance's own network can't be joined, or doesn't answer. */
  | 'WIFI_ERROR'
  | 'UNKNOWN_SERIAL_NUMBER'
  /** The appliance that answers isn't the one that was named. */
  | 'OTHER_APPLIANCE'
  | 'OTHER_ACCOUNT'
  | 'CERTIFICATE'
  | 'CLOUD_ERROR'
  | 'TIMEOUT';

export interface EnrollmentError {
  errorCode: EnrollmentErrorCode;
  ownerEmail?: string;
}

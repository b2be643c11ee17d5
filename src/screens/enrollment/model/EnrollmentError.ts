import type { FwErrors } from '../radio/model/FwErrors';

/** The reason why an enrollment has failed. */
export type EnrollmentErrorCode =
  | FwErrors
  /** The Bluetooth connection has failed or was lost. */
  | 'BLE_ERROR'
  /** Joining the appliance's access point has failed, or the appliance doesn't respond there. */
  | 'WIFI_ERROR'
  | 'UNKNOWN_SERIAL_NUMBER'
  /** The connected appliance isn't the expected one. */
  | 'OTHER_APPLIANCE'
  | 'OTHER_ACCOUNT'
  /** A member of the owner's family wants to change its network. */
  | 'NOT_OWNER'
  | 'CERTIFICATE'
  | 'CLOUD_ERROR'
  | 'TIMEOUT';

export interface EnrollmentError {
  errorCode: EnrollmentErrorCode;
  ownerEmail?: string;
}

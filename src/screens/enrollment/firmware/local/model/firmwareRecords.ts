/** The firmware that the cloud offers for an appliance near the phone. */
export interface FirmwareInfo {
  fwLibrary?: 'ESP32';
  fwMd5: string;
  /** The offered version. */
  initialFwVersion: string;
  fwLabel: string;
  availableUpdate: boolean;
}

export interface FirmwareFile {
  url: string;
  md5: string;
  version: string;
  /** The only appliance that may get this file. */
  macAddress: string;
}

export interface FirmwareActivity {
  /** ISO 8601. */
  timestamp: string;
  /** A text key. */
  action: string;
}

export const FWVersionStatus = {
  LOADING: 0,
  CONNECTION_ERROR: 1,
  UPDATE_ERROR: 2,
  ALREADY_UPDATED: 3,
  UPDATE_SUCCESS: 4,
} as const;
export type FWVersionStatus = (typeof FWVersionStatus)[keyof typeof FWVersionStatus];

export const FirmwareUpdateState = {
  FIRMWARE_UPDATE_READY: 'FIRMWARE_UPDATE_READY',
  FIRMWARE_UPDATE_DOWNLOADING: 'FIRMWARE_UPDATE_DOWNLOADING',
  FIRMWARE_UPDATE_SUCCESS: 'FIRMWARE_UPDATE_SUCCESS',
  FIRMWARE_UPDATE_ERROR: 'FIRMWARE_UPDATE_ERROR',
} as const;
export type FirmwareUpdateState = keyof typeof FirmwareUpdateState;

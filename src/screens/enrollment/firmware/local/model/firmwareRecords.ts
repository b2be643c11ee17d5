/** What the cloud offers to an appliance that the phone can reach. */
export interface FirmwareInfo {
  fwLibrary?: 'ESP32';
  fwMd5: string;
  /** The version that is offered. */
  initialFwVersion: string;
  fwLabel: string;
  availableUpdate: boolean;
}

export interface FirmwareFile {
  url: string;
  md5: string;
  version: string;
  /** Of the one appliance that may be given it. */
  macAddress: string;
}

export interface FirmwareActivity {
  /** ISO 8601. */
  timestamp: string;
  /** The key of its text. */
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

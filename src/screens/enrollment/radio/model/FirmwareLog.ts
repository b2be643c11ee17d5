import { fwErrorOf } from './FwErrors';

/** A network as the appliance sees it. */
export interface ApplianceNetwork {
  ssid: string;
  /** "open" for one without protection. */
  authMode?: string;
  /** In dBm. */
  rssi?: number;
}

/** What an appliance tells of itself, over Bluetooth and through its access point alike. */
export interface FirmwareLog {
  macAddress: string;
  serialNumber: string;
  applianceTypeName: string;
  fwVersion: string;
  fwLabel: string;
  debugInfo: {
    apScan?: ApplianceNetwork[];
    /** How the network that it was given last has fared. */
    wifiState?: 'idle' | 'joining' | 'joined' | 'failed';
    errorCode?: number;
  };
}

/** Every answer of the firmware is a JSON record. Anything else reads as an empty one. */
export function readAnswer<Answer = FirmwareLog>(text: string | undefined): Partial<Answer> {
  try {
    return Object(JSON.parse(text ?? ''));
  } catch {
    return {};
  }
}

export const isAccepted = (text: string | undefined) => readAnswer<{ response: string }>(text).response === 'SUCCESS';

export const hasJoined = (log: string) => readAnswer(log).debugInfo?.wifiState === 'joined';

export const wifiErrorIn = (log: string) => fwErrorOf(readAnswer(log).debugInfo?.errorCode);

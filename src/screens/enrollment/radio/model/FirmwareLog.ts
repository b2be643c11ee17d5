import { fwErrorOf } from './FwErrors';

/** A network as the appliance sees it. */
export interface ApplianceNetwork {
  ssid: string;
  /** "open" for one without protection. */
  authMode?: string;
  /** In dBm. */
  rssi?: number;
}

/**
 * An appliance's status report; the format is the same over Bluetooth and through its access point. Only `apScan` is
 * certain to be there.
 */
export interface FirmwareLog {
  macAddress: string;
  serialNumber: string;
  applianceTypeName: string;
  fwVersion: string;
  fwLabel: string;
  debugInfo: {
    apScan?: ApplianceNetwork[];
    /** The result for the last network that it was given. */
    wifiState?: 'idle' | 'joining' | 'joined' | 'failed';
    errorCode?: number;
  };
}

/** Parses a response of the firmware. Returns an empty object if it isn't a JSON object. */
export function readAnswer<Answer = FirmwareLog>(text: string | undefined): Partial<Answer> {
  try {
    return Object(JSON.parse(text ?? ''));
  } catch {
    return {};
  }
}

/** Parses a log, and writes the appliance's identity as the cloud does. */
export function readLog(text: string | undefined): Partial<FirmwareLog> {
  const { macAddress, serialNumber, ...log } = readAnswer<
    Omit<FirmwareLog, 'serialNumber'> & { serialNumber: string | number }
  >(text);
  const digits = (macAddress ?? '').replace(/\W/g, '');
  return {
    ...log,
    ...(digits && { macAddress: digits.toLowerCase().replace(/(..)(?=.)/g, '$1-') }),
    ...(serialNumber && { serialNumber: String(serialNumber) }),
  };
}

export const isLog = (text: string | undefined) => !!readAnswer(text).debugInfo;

/** Appliances confirm a request in different ways, so only an explicit refusal counts as one. */
export const isRefused = (text: string | undefined) =>
  (readAnswer<{ response: string }>(text).response ?? 'SUCCESS') !== 'SUCCESS';

export const hasJoined = (log: string | null) => readAnswer(log ?? undefined).debugInfo?.wifiState === 'joined';

export const wifiErrorIn = (log: string) => fwErrorOf(readAnswer(log).debugInfo?.errorCode);

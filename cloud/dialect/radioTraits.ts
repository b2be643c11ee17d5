import type { FirmwareLog } from '@/screens/enrollment/radio/model/FirmwareLog';

/** The end of a radio's own address: the chip counts on from the appliance's MAC address. */
export const radioSuffix = (macAddress: string, radio: 'bluetooth' | 'wifi') => {
  const end = Number.parseInt(macAddress.replaceAll('-', '').slice(-4), 16) + (radio === 'bluetooth' ? 2 : 1);
  return (end % 0x1_00_00).toString(16).padStart(4, '0').toUpperCase();
};

/** "REF-4F2A": the whole type, not just its first letters. Washer-dryers are washing machines here. */
export const wholeName = (type: string, macAddress: string) =>
  `${type === 'WD' ? 'WM' : type}-${radioSuffix(macAddress, 'bluetooth')}`;

/** What the firmware has promised to tell: the networks that it hears, and its last error. */
export const shortLog = ({ debugInfo: { apScan, errorCode } }: FirmwareLog) => ({ debugInfo: { apScan, errorCode } });

/** Says before the log itself that the request has arrived. */
export const beforeLog = { received: true };

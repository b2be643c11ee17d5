import { getApplianceName } from '@/appliances/model/applianceNames';
import type { ApplianceType } from '@/appliances/model/ApplianceType';
import { APPLIANCE_MARKS, typeOfName } from '../radio/model/bleProtocol';
import type { FoundDevice } from '../radio/model/ScannedDevice';

/** The length of one search. */
export const BLE_DEVICES_SEARCH_TIMEOUT_MS = 4000;
/** A device counts as present for this time after it was last found. */
const PRESENT_MS = 12_000;
const MARK_BEFORE_LAST = 0xcd;

export interface BleDeviceItem {
  id: string;
  label: string;
  localName: string;
  /** The type whose drawing is shown. */
  icon?: ApplianceType;
  /** Signal strength in dBm. */
  number?: number;
}

export function getBleDeviceData({ id, localName, name, rssi }: FoundDevice): BleDeviceItem {
  const told = localName || name || '';
  const type = typeOfName(told);
  return { id, label: getApplianceName(type), localName: told, icon: type, number: rssi ?? undefined };
}

export function isMarked(manufacturerData: string | null) {
  try {
    const bytes = Array.from(atob(manufacturerData ?? ''), (byte) => byte.charCodeAt(0));
    return APPLIANCE_MARKS.includes(bytes.at(-1) ?? 0) || bytes.at(-2) === MARK_BEFORE_LAST;
  } catch {
    return false;
  }
}

/** The devices that are appliances and still present. */
export const filterBleDevices = (devices: Readonly<Record<string, FoundDevice>>, now = Date.now()) =>
  Object.values(devices)
    .filter(({ lastFound, manufacturerData }) => lastFound > now - PRESENT_MS && isMarked(manufacturerData))
    .map(getBleDeviceData);

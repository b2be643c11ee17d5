export interface BleDevice {
  id: string;
  name: string | null;
  localName: string | null;
  mtu: number | null;
  /** In dBm. */
  rssi: number | null;
}

export interface ScannedDevice extends BleDevice {
  /** Base64. */
  manufacturerData: string | null;
}

export interface FoundDevice extends ScannedDevice {
  /** When it was last found, in milliseconds since 1970. */
  lastFound: number;
}

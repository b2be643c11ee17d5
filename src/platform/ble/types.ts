export type AdapterState = 'Unknown' | 'Resetting' | 'Unsupported' | 'Unauthorized' | 'PoweredOff' | 'PoweredOn';

/** One advertisement of a peripheral. */
export interface Sighting {
  id: string;
  name: string | null;
  localName: string | null;
  /** In dBm. */
  rssi: number;
  /** Base64. */
  manufacturerData: string | null;
  /** Missing where the phone can't tell. */
  isConnectable?: boolean;
}

/** UUIDs are in lower case. */
export interface GattService {
  uuid: string;
  characteristicUuids: string[];
}

export interface CharacteristicAddress {
  deviceId: string;
  serviceUuid: string;
  characteristicUuid: string;
}

export interface BleEvents {
  state: AdapterState;
  sighting: Sighting;
  notification: CharacteristicAddress & { value: string };
  /** Emitted whichever side has closed the connection. */
  disconnected: { deviceId: string };
}

/** Values are passed as Base64. */
export interface BleCalls {
  state(): Promise<AdapterState>;
  /** Asks for the permission, where one is needed. After a refusal the state is "Unauthorized". */
  requestAccess(): Promise<void>;
  /** Switches Bluetooth on; rejects when the person declines. On iOS no app can do that, so the settings are opened. */
  enable(): Promise<void>;
  startScan(): Promise<void>;
  stopScan(): Promise<void>;
  /** Waits until the peripheral responds, without a timeout; `disconnect` cancels. */
  connect(deviceId: string): Promise<{ mtu: number }>;
  disconnect(deviceId: string): Promise<void>;
  discover(deviceId: string): Promise<GattService[]>;
  read(address: CharacteristicAddress): Promise<string>;
  /** With response. */
  write(address: CharacteristicAddress, value: string): Promise<void>;
  setNotifying(address: CharacteristicAddress, isOn: boolean): Promise<void>;
}

/** The phone as a Bluetooth LE central. */
export interface Ble extends BleCalls {
  /** Returns the function to unsubscribe. */
  on<Event extends keyof BleEvents>(event: Event, listener: (detail: BleEvents[Event]) => void): () => void;
}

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
  /** Whichever side has ended the link. */
  disconnected: { deviceId: string };
}

/** Values travel as Base64. */
export interface BleCalls {
  state(): Promise<AdapterState>;
  /** Shows the system's question, where there is one. After a refusal the state is "Unauthorized". */
  requestAccess(): Promise<void>;
  /** Fails when the person declines. iOS lets no app switch it, so there it opens the settings. */
  enable(): Promise<void>;
  startScan(): Promise<void>;
  stopScan(): Promise<void>;
  /** Waits for as long as the peripheral stays silent; `disconnect` gives up. */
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
  /** The answer ends the listening. */
  on<Event extends keyof BleEvents>(event: Event, listener: (detail: BleEvents[Event]) => void): () => void;
}

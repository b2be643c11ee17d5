export interface WifiNetwork {
  SSID: string;
  /** In MHz. */
  frequency?: number;
  /** In dBm. */
  level?: number;
}

/** The phone's Wi-Fi. Whatever can't be done fails. */
export interface Wifi {
  isEnabled(): Promise<boolean>;
  /** Asks for it, and doesn't wait until it's on. */
  enable(): Promise<void>;
  /** The names of networks tell where a phone is, so it shows them only to apps that may know that … */
  requestLocationAccess(accuracy: 'coarse' | 'fine'): Promise<boolean>;
  /** … and only while its location service is on. */
  isLocationOn(): Promise<boolean>;
  /** A failure has a `code`: "ERR00" when the person declines. */
  promptForLocation(options: { interval: number }): Promise<'enabled' | 'already-enabled'>;
  /** iOS tells no more than the name of the one that it's on. */
  networks(rescan: boolean): Promise<WifiNetwork[]>;
  /** An open network has the empty password. */
  join(ssid: string, password: string): Promise<void>;
  /** An open network whose name begins so. Only iOS has it. */
  joinByPrefix(prefix: string): Promise<void>;
  /** The phone then returns to the network that it was on. */
  leave(ssid: string): Promise<void>;
  forget(ssid: string): Promise<boolean>;
  currentSsid(): Promise<string>;
  /** In dBm. Only Android has it. */
  signalStrength(): Promise<number>;
}

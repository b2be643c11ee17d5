export interface WifiNetwork {
  SSID: string;
  /** In MHz. */
  frequency?: number;
  /** In dBm. */
  level?: number;
}

/** The phone's Wi-Fi. Calls that the phone doesn't support reject. */
export interface Wifi {
  isEnabled(): Promise<boolean>;
  /** Requests that Wi-Fi is switched on, and doesn't wait for it. */
  enable(): Promise<void>;
  /** The names of networks reveal the phone's precise location, so they are only listed with this permission … */
  requestLocationAccess(): Promise<boolean>;
  /** … and only while the location service is on. */
  isLocationOn(): Promise<boolean>;
  /** Rejects with the `code` "ERR00" when the person declines. */
  promptForLocation(options: { interval: number }): Promise<'enabled' | 'already-enabled'>;
  /** On iOS only the name of the current network. */
  networks(rescan: boolean): Promise<WifiNetwork[]>;
  /** The password of an open network is empty. Rejects with the `code` "DECLINED" when the person declines. */
  join(ssid: string, password: string): Promise<void>;
  /**
   * The same for an open network, by the prefix of its name. Only on iOS. Without the location permission nobody knows
   * whether the phone has joined: it then resolves as soon as the person has agreed.
   */
  joinByPrefix(prefix: string): Promise<void>;
  /** Sends the app's requests through the network that the phone has joined, although it gives no internet. */
  preferCurrent(): Promise<void>;
  /** The phone then reconnects to its former network. */
  leave(ssid: string): Promise<void>;
  currentSsid(): Promise<string>;
}

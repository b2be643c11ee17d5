export interface ConnectivityState {
  /** "wifi", "cellular", "none" or another kind of network, where the device tells it. */
  type: string;
  isConnected: boolean;
  /** Whether the network leads to the internet. */
  isInternetReachable: boolean;
}

export interface Connectivity {
  read(): Promise<ConnectivityState>;
  /** The person has enabled data saving: nothing should be downloaded before it's needed. */
  savesData(): boolean;
  /** Calls back after each change. Returns the function to unsubscribe. */
  subscribe(listener: (state: ConnectivityState) => void): () => void;
}

/** In degrees. */
export interface Position {
  latitude: number;
  longitude: number;
}

export interface Location {
  /** Whether the device's location service is switched on, whatever the app may. */
  isEnabled(): Promise<boolean>;
  /** Fails without the permission, which isn't asked for here. */
  read(options: { highAccuracy: boolean }): Promise<Position>;
  /** Calls back as the device moves. The answer ends that. */
  follow(listener: (position: Position) => void): () => void;
}

/** In degrees. */
export interface Position {
  latitude: number;
  longitude: number;
}

export interface Location {
  /** Whether the device's location service is on, regardless of the app's permission. */
  isEnabled(): Promise<boolean>;
  /** Rejects without the permission; it isn't requested here. */
  read(options: { highAccuracy: boolean }): Promise<Position>;
  /** Calls back as the device moves. Returns the function to unsubscribe. */
  follow(listener: (position: Position) => void): () => void;
}

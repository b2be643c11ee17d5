export interface Geofence {
  id: string;
  lat: number;
  lng: number;
  /** Metres. */
  radius: number;
}

export interface GeofenceEvent {
  event: 'enter' | 'exit';
  ids: readonly string[];
}

/**
 * Reports when the device enters or leaves one of several circles. Whenever the circles are set anew, which each start of
 * the app does, phones also report those that the device is in already.
 */
export interface Geofencing {
  /** Replaces the watched circles, also for the time while the app is in the background. An empty list stops it. */
  watch(fences: readonly Geofence[]): Promise<void>;
  isRunning(): Promise<boolean>;
  /**
   * Registers the handler for events for which the system has started the app in the background. Call it synchronously
   * while the bundle is evaluated.
   */
  whenNobodyListens(answer: (event: GeofenceEvent) => Promise<void>): void;
  /** Returns the function to unsubscribe. */
  subscribe(listener: (event: GeofenceEvent) => void): () => void;
}

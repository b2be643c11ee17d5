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

/** Tells when the device comes into one of some circles, or leaves it. */
export interface Geofencing {
  /** Watches these and no others, also while the app is in the background. None ends it. */
  watch(fences: readonly Geofence[]): Promise<void>;
  isRunning(): Promise<boolean>;
  /** Names who answers an event for which the phone has started the app. To be called while the bundle is read. */
  whenNobodyListens(answer: (event: GeofenceEvent) => Promise<void>): void;
  /** The answer ends it. */
  subscribe(listener: (event: GeofenceEvent) => void): () => void;
}

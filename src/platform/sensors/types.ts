/** In units of gravity, along the axes of the screen. At rest the vector points down, and its length is 1. */
export interface Acceleration {
  x: number;
  y: number;
  z: number;
}

export interface Accelerometer {
  isAvailable(): Promise<boolean>;
  /** Returns the function to unsubscribe. */
  subscribe(listener: (acceleration: Acceleration) => void, intervalMs: number): () => void;
}

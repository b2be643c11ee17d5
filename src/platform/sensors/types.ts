/** In units of the earth's gravity, along the axes of the screen. At rest they make up 1. */
export interface Acceleration {
  x: number;
  y: number;
  z: number;
}

export interface Accelerometer {
  isAvailable(): Promise<boolean>;
  /** The answer ends it. */
  subscribe(listener: (acceleration: Acceleration) => void, intervalMs: number): () => void;
}

/** The device's own way to tell its owner from others: a finger or a face. */
export interface Biometrics {
  isAvailable(): boolean;
  /** Asks for it and remembers that it's wanted. False when the person, or the device, refuses. */
  enable(question: string): Promise<boolean>;
  /** Asks again for what `enable` has set up. */
  confirm(question: string): Promise<boolean>;
  disable(): Promise<void>;
}

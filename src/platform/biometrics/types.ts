/** The device's biometric check: fingerprint or face. */
export interface Biometrics {
  isAvailable(): boolean;
  /** Asks for a check, and stores that it's enabled. False when the person or the device refuses. */
  enable(question: string): Promise<boolean>;
  /** Asks for another check, after `enable`. */
  confirm(question: string): Promise<boolean>;
  disable(): Promise<void>;
}

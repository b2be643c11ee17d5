/** The device's cryptography. */
export interface Cryptography {
  randomBytes(count: number): Uint8Array;
  sha256(text: string): Promise<Uint8Array>;
}

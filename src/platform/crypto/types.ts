/** The device's cryptography. */
export interface Cryptography {
  randomBytes(count: number): Uint8Array;
  sha256(data: string | Uint8Array): Promise<Uint8Array>;
}

/** A string is encoded as UTF-8. */
export const bytesOf = (data: string | Uint8Array) =>
  (typeof data === 'string' ? new TextEncoder().encode(data) : data) as Uint8Array<ArrayBuffer>;

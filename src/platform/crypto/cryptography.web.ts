/*
 * Does the same work with the browser's Web Crypto, whose subtle part exists only in secure
 * contexts.
 */
import { bytesOf, type Cryptography } from './types';

export const cryptography: Cryptography = {
  // Fills the new array in place and returns it; more than 65,536 bytes at once throw.
  randomBytes: (count) => crypto.getRandomValues(new Uint8Array(count)),
  sha256: async (data) => new Uint8Array(await crypto.subtle.digest('SHA-256', bytesOf(data))),
};

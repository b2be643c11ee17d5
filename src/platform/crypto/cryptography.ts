/*
 * Draws random bytes and computes SHA-256 with expo-crypto; the digest arrives as a buffer and is
 * wrapped into bytes.
 */
import { CryptoDigestAlgorithm, digest, getRandomBytes } from 'expo-crypto';
import { bytesOf, type Cryptography } from './types';

export const cryptography: Cryptography = {
  randomBytes: (count) => getRandomBytes(count),
  sha256: async (data) => new Uint8Array(await digest(CryptoDigestAlgorithm.SHA256, bytesOf(data))),
};

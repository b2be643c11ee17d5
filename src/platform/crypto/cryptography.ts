import { CryptoDigestAlgorithm, digest, getRandomBytes } from 'expo-crypto';
import type { Cryptography } from './types';

export const cryptography: Cryptography = {
  randomBytes: (count) => getRandomBytes(count),
  sha256: async (text) => new Uint8Array(await digest(CryptoDigestAlgorithm.SHA256, new TextEncoder().encode(text))),
};

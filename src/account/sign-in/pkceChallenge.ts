import { cryptography } from '@/platform/crypto/cryptography';
import type { PkceChallenge } from '../state/authSlice';

const base64Url = (bytes: Uint8Array) =>
  btoa(String.fromCharCode(...bytes))
    .replaceAll('+', '-')
    .replaceAll('/', '_')
    .replaceAll('=', '');

export const challengeOf = async (codeVerifier: string) => base64Url(await cryptography.sha256(codeVerifier));

/** Creates a PKCE pair: the tokens of a session with this challenge are only returned for its verifier. */
export async function pkceChallenge(): Promise<PkceChallenge> {
  const codeVerifier = base64Url(cryptography.randomBytes(32));
  return { codeVerifier, codeChallenge: await challengeOf(codeVerifier) };
}

import { cryptography } from '@/platform/crypto/cryptography';
import type { PkceChallenge } from './state/authSlice';

const base64Url = (bytes: Uint8Array) =>
  btoa(String.fromCharCode(...bytes))
    .replaceAll('+', '-')
    .replaceAll('/', '_')
    .replaceAll('=', '');

export const challengeOf = async (codeVerifier: string) => base64Url(await cryptography.sha256(codeVerifier));

/** A new PKCE pair: the service that saw the challenge gives the tokens only to who knows the verifier. */
export async function pkceChallenge(): Promise<PkceChallenge> {
  const codeVerifier = base64Url(cryptography.randomBytes(32));
  return { codeVerifier, codeChallenge: await challengeOf(codeVerifier) };
}

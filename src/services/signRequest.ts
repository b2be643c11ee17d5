import { hexOf } from '@/app/core/hexOf';
import { cryptography } from '@/platform/crypto/cryptography';
import type { Headers, HttpMethod } from './model/endpoint';

export interface StorageKeys {
  accessKeyId: string;
  secretAccessKey: string;
  sessionToken?: string;
}

interface Signed {
  method: HttpMethod;
  url: URL;
  headers: Headers;
  body: string;
  region: string;
  keys: StorageKeys;
  now?: Date;
}

const BLOCK = 64;
const joined = (...parts: Uint8Array[]) => Uint8Array.from(parts.flatMap((part) => [...part]));

/** HMAC-SHA256 (RFC 2104), with a key of no more than 64 bytes. */
async function hmac(key: Uint8Array, text: string) {
  const padded = Uint8Array.from({ length: BLOCK }, (_, index) => key[index] ?? 0);
  const pad = (value: number) => padded.map((byte) => byte ^ value);
  const inner = await cryptography.sha256(joined(pad(0x36), new TextEncoder().encode(text)));
  return cryptography.sha256(joined(pad(0x5c), inner));
}

/** The headers that authenticate a request to the cloud's storage: signature version 4 of its API. */
export async function signRequest({
  method,
  url,
  headers,
  body,
  region,
  keys,
  now = new Date(),
}: Signed): Promise<Headers> {
  const time = now.toISOString().replace(/[:-]|\.\d+/g, '');
  const day = time.slice(0, 8);
  const contentHash = hexOf(await cryptography.sha256(body));
  const all: Headers = {
    ...headers,
    'x-amz-content-sha256': contentHash,
    'x-amz-date': time,
    ...(keys.sessionToken && { 'x-amz-security-token': keys.sessionToken }),
  };
  const signed = Object.entries({ ...all, host: url.host }).sort(([a], [b]) => (a < b ? -1 : 1));
  const names = signed.map(([name]) => name).join(';');
  const lines = signed.map(([name, value]) => `${name}:${value}\n`).join('');
  const request = [method, url.pathname, url.searchParams.toString(), lines, names, contentHash].join('\n');

  const scope = [day, region, 's3', 'aws4_request'];
  const text = ['AWS4-HMAC-SHA256', time, scope.join('/'), hexOf(await cryptography.sha256(request))].join('\n');
  let key: Uint8Array = new TextEncoder().encode(`AWS4${keys.secretAccessKey}`);
  for (const part of scope) key = await hmac(key, part);
  const signature = hexOf(await hmac(key, text));
  const credential = [keys.accessKeyId, ...scope].join('/');
  return {
    ...all,
    authorization: `AWS4-HMAC-SHA256 Credential=${credential},SignedHeaders=${names},Signature=${signature}`,
  };
}

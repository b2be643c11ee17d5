/*
 * Hands out temporary signing keys and later tells from a request's signature whose key made it.
 * giveKeys remembers each set under its access key id; signerOf finds it by that id, signs the
 * same request again with the remembered secret and compares the two authorization headers.
 */
import { randomBytes } from 'node:crypto';
import { HOUR_MS } from '@/app/core/durations';
import { signRequest, type StorageKeys } from '@/services/signRequest';
import type { Request } from '../http/Request';
import type { Person } from './Person';

const read = (headers: Request['headers'], name: string) => String(headers[name] ?? '');

/** The moment in "20260305T101112Z". */
const momentOf = (text: string) => new Date(text.replace(/^(....)(..)(..T..)(..)(..Z)$/, '$1-$2-$3:$4:$5'));

/** Files of people, behind keys that are given out for a while. */
export class CloudStorage {
  readonly files = new Map<string, string>();
  private readonly holders = new Map<string, { keys: StorageKeys; person: Person; expiresAt: number }>();

  giveKeys(person: Person) {
    const text = () => randomBytes(16).toString('hex');
    const keys = { accessKeyId: text(), secretAccessKey: text(), sessionToken: text() };
    const expiresAt = Date.now() + HOUR_MS;
    // Earlier keys of the same person stay valid until they expire, as each set has its own id.
    this.holders.set(keys.accessKeyId, { keys, person, expiresAt });
    return { ...keys, expiresAt };
  }

  /** The person whose temporary key has signed the request; undefined if the signature is invalid. */
  async signerOf({ method, headers, address, body }: Request): Promise<Person | undefined> {
    const authorization = read(headers, 'authorization');
    const [, id = '', region = '', names = ''] =
      /Credential=([^/]+)\/\d+\/([^/]*)\/.*SignedHeaders=([^,]+)/.exec(authorization) ?? [];
    const holder = this.holders.get(id);
    if (!holder || holder.expiresAt < Date.now()) return undefined;
    // Of "content-type;host;x-amz-date" only content-type is left: host and date reach signRequest
    // through url and now.
    const own = names.split(';').filter((name) => name !== 'host' && !name.startsWith('x-amz-'));
    // The time comes from the request instead of the clock, since another second would give
    // another signature.
    const expected = await signRequest({
      method: method as 'PUT',
      url: new URL(`http://${headers.host}/${address}`),
      headers: Object.fromEntries(own.map((name) => [name, read(headers, name)])),
      body: typeof body === 'string' ? body : JSON.stringify(body),
      region,
      keys: holder.keys,
      now: momentOf(read(headers, 'x-amz-date')),
    });
    return expected.authorization === authorization ? holder.person : undefined;
  }
}

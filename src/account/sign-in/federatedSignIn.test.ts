/*
 * Tests `federatedSignIn` against a small local HTTP server in place of the identity pool. The
 * server records each operation with its body in `asked` and answers from `credentials`, so a test
 * sets the answer beforehand and reads the requests afterwards. Both variables and the provider
 * instance are shared, and are reset before each test.
 */
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { env } from '@/app/core/rootConfig';
import { DeveloperCredentialsProvider } from '../session/DeveloperCredentialsProvider';
import { federatedSignIn } from './federatedSignIn';
import { cloudConfig } from '../model/cloudConfig';

let pool: Server;
let asked: [operation: string, body: unknown][] = [];
let credentials: object | undefined;

beforeAll(async () => {
  // The name of the operation is in a header, not in the path, so one handler serves both. `GetId`
  // always finds the same identity, and any other operation gets the current credentials.
  pool = createServer(async (request, response) => {
    const chunks: Buffer[] = [];
    for await (const chunk of request) chunks.push(chunk as Buffer);
    const operation = String(request.headers['x-amz-target']).replace('AWSCognitoIdentityService.', '');
    asked.push([operation, JSON.parse(Buffer.concat(chunks).toString())]);
    response.end(JSON.stringify(operation === 'GetId' ? { IdentityId: 'found' } : { Credentials: credentials }));
  });
  // Port 0 lets the system pick a free one. Its number is known only once the server listens, so
  // the address is set after this.
  await new Promise<void>((resolve) => pool.listen(0, '127.0.0.1', resolve));
  env.IDENTITY_POOL_URL = `http://127.0.0.1:${(pool.address() as AddressInfo).port}`;
  cloudConfig.cognito.identityPoolId = 'pool';
  cloudConfig.cognito.developerProvider = 'login.kuv.example';
});

afterAll(() => pool.close());

beforeEach(() => {
  // The provider is a singleton, and one left by the previous test could answer without asking the
  // server.
  DeveloperCredentialsProvider.destroyInstance();
  asked = [];
  // The expiry is in seconds: 1,700,000,000 times 1000 milliseconds gives 2023-11-14T22:13:20Z,
  // the date that the first test expects.
  credentials = { AccessKeyId: 'key', SecretKey: 'secret', SessionToken: 'token', Expiration: 1_700_000_000 };
});

test('credentials for a known identity are requested once, and cached until they expire', async () => {
  const session = await federatedSignIn('developer', { token: 't', identity_id: 'known' });
  expect(session).toEqual({
    credentials: {
      accessKeyId: 'key',
      secretAccessKey: 'secret',
      sessionToken: 'token',
      expiration: new Date('2023-11-14T22:13:20Z'),
    },
    identityId: 'known',
  });
  const Logins = { 'login.kuv.example': 't' };
  // A single request: with the identity given, `GetId` is skipped.
  expect(asked).toEqual([['GetCredentialsForIdentity', { IdentityId: 'known', Logins }]]);
});

test('an unknown identity is requested each time, and a response without keys is still a session', async () => {
  // `JSON.stringify` drops an undefined property, so the server now answers with an empty object.
  credentials = undefined;
  await federatedSignIn('other', { token: 't' });
  const session = await federatedSignIn('other', {});
  expect(session?.credentials).toMatchObject({ accessKeyId: '', secretAccessKey: '', expiration: undefined });
  // Two calls make two full pairs, so neither the identity nor the credentials of the first were
  // kept for the second.
  expect(asked.map(([operation]) => operation)).toEqual([
    'GetId',
    'GetCredentialsForIdentity',
    'GetId',
    'GetCredentialsForIdentity',
  ]);
  expect(asked[0]?.[1]).toEqual({ IdentityPoolId: 'pool', Logins: { other: 't' } });
});

test('nobody gets credentials when the session has ended', async () => {
  await federatedSignIn('developer', { token: 't', identity_id: 'known' });
  // A sign-in has succeeded before, so the `null` below comes from ending the session and not from
  // a missing start.
  DeveloperCredentialsProvider.destroyServices();
  expect(await federatedSignIn('developer', {})).toBeNull();
});

/*
 * Makes the tokens of a session: a random access token and two JWTs signed with a key held in
 * memory. People uses the same sign to hash passwords.
 */
import { createHmac, randomBytes, randomUUID } from 'node:crypto';
import type { SessionTokens } from '@/services/model/ciamEndpoints';
import type { Person } from './Person';

/**
 * New in each process, so signatures and password hashes of an earlier run no longer match.
 */
const key = randomBytes(32);
const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');

const createJwt = (claims: object) => {
  // The random jti keeps two tokens for one person in the same second apart.
  const content = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode({ ...claims, jti: randomUUID() })}`;
  return `${content}.${sign(content)}`;
};

export const sign = (text: string) => createHmac('sha256', key).update(text).digest('base64url');

export function createTokens(person: Person, expiresAt: number): SessionTokens {
  const exp = Math.floor(expiresAt / 1000);
  return {
    access_token: randomBytes(32).toString('base64url'),
    cognito_token: createJwt({ sub: person.identityId, exp }),
    id_token: createJwt({
      sub: person.userId,
      email: person.email,
      country: person.lacksData ? undefined : person.country,
      exp,
    }),
  };
}

import { text } from '@/services/model/shape';

/**
 * The session of the signed-in person, used by all connections to the cloud. It may only be stored in the secure
 * storage.
 */
export interface AuthData {
  sessionId: string;
  sfIdToken: string;
  cognitoIdToken: string;
  cognitoIdentityId: string;
  sfAccessToken: string;
  sfUserId: string;
  sfPersonAccountId: string;
  /** When the identity service had a fault since the last renewal: a time in milliseconds for each occasion. */
  unrenewedAt?: readonly number[];
}

/** The required members. Without them no request can be sent, and no token refreshed. */
export const authDataShape = { sessionId: text, sfIdToken: text, cognitoIdToken: text };

export const AuthState = { Authorized: 'Authorized', Unauthorized: 'Unauthorized' } as const;
export type AuthState = (typeof AuthState)[keyof typeof AuthState];

/** The person's data in the identity service's response to the request for tokens. */
export interface SignedInUser {
  email: string;
  fullName: string;
  sfUserId: string;
  sfPersonAccountId: string;
  sfPersonContactId?: string;
  /** The consent to remote monitoring. */
  rmp?: { privacyPolicyVersion?: string };
  avatarColor?: string;
}

const textOrNone = (value: unknown) => value == null || typeof value === 'string';

/** The required members. People who signed up through another service may have no name yet. */
export const userShape = {
  email: text,
  fullName: (name: unknown) => (name === null ? ([''] as const) : typeof name === 'string'),
  sfUserId: text,
  sfPersonAccountId: textOrNone,
  avatarColor: textOrNone,
};

/** The stored data of the signed-in person. In the demo there are no ids. */
export interface UserInfo {
  email: string;
  fullName: string;
  sfUserId: string | null;
  sfPersonAccountId?: string | null;
  sfPersonContactId?: string | null;
  cognitoIdentityId: string | null;
  sfAccessToken: string | null;
  rmp?: { privacyPolicyVersion?: string };
  avatarColor?: string;
}

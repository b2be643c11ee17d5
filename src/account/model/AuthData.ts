import { maybe, text } from '@/services/model/shape';

/** The session of the signed-in person. Every channel to the cloud draws on it; it lies in secure storage only. */
export interface AuthData {
  sessionId: string;
  sfIdToken: string;
  cognitoIdToken: string;
  cognitoIdentityId: string;
  sfAccessToken: string;
  sfUserId: string;
  sfPersonAccountId: string;
}

/** Without these no request goes out, and no session is renewed. */
export const authDataShape = { sessionId: text, sfIdToken: text, cognitoIdToken: text };

export const AuthState = { Authorized: 'Authorized', Unauthorized: 'Unauthorized' } as const;
export type AuthState = (typeof AuthState)[keyof typeof AuthState];

/** A person, as the identity service tells it when it hands out the tokens. */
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

/** What the screens rely on in a person. Who has come through another service may have no name yet. */
export const userShape = {
  email: text,
  fullName: (name: unknown) => typeof name === 'string',
  sfUserId: text,
  sfPersonAccountId: maybe(text),
  avatarColor: maybe(text),
};

/** The signed-in person as the app keeps it. The person of the demo has no ids. */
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

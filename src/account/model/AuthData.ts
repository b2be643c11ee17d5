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

export const AuthState = { Authorized: 'Authorized', Unauthorized: 'Unauthorized' } as const;
export type AuthState = (typeof AuthState)[keyof typeof AuthState];

/** The signed-in person, as the user service tells it. */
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
